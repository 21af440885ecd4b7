namespace Gorvath;

/// <summary>A coin of the carnival: whoever is quick has it.</summary>
public sealed class CarnivalCoinItem : GridBase
{
    public int num;

    public static string GetCoinObjName(int row, int col) => CellNames.Of("coin_", row, col);

    public override void OnLeftClick()
    {
        Owner.SetActive(false);
        if (Hero.GetCurHero() is null) return;
        SkillFxManager.ShowMoneyFly(Owner.Position, num, true);
        AudioManager.GetInstance()?.PlayPickBox();
        CarnivalScene.coinsCount--;
    }
}
