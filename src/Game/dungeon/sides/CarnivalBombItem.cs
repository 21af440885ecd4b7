using Gorvath.Engine;

namespace Gorvath;

/// <summary>A bomb of the carnival. It goes off by a click or by its fuse, and the coins around it are lost.</summary>
public sealed class CarnivalBombItem : GridBase
{
    /// <summary>Seconds.</summary>
    public float bombTime = 3;

    public override void OnLeftClick()
    {
        SkillFxManager.BombExplosion(Owner.Position);
        RemoveOccupancy();
        Owner.Destroy();
        int lost = 0;
        foreach (var (row, col) in GridWork.Neighbours(Row, Col))
        {
            if (SceneObject.Find(CarnivalCoinItem.GetCoinObjName(row, col)) is not { } coin) continue;
            coin.SetActive(false);
            CarnivalScene.coinsCount--;
            lost += Hero.GetCurHero()?.WithBonus(coin.Need<CarnivalCoinItem>().num) ?? 0;
        }
        if (lost > 0) InfoShowFactory.Generate(Owner.Position, string.Format(Localization.Get("at_carnival_lost"), lost), UI.Worse, isCritical: false);
    }

    protected override void OnStarted() => Run(CountDown(bombTime));

    private IEnumerator<Wait> CountDown(float duration)
    {
        yield return Wait.Seconds(duration);
        OnLeftClick();
    }
}
