using System.Globalization;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Opens the cells around it, and singes the hero.</summary>
public sealed class BombTrap : TrapBase
{
    private const float Fuse = 0.1f, HpRate = 0.02f;

    /// <summary>The last cell around it is open by then.</summary>
    private const float GoneAfter = 0.4f;

    public override void OnRightClick() { }

    protected override void Strike(Hero hero)
    {
        hero.Undertake(HelpBehavior.ShowBombFx(Fuse, matrixPos, Owner.Position));
        hero.Undertake(Vanish());
        int loss = Math.Max((int)(hero.Hp * HpRate), 1);
        hero.LoseHp(loss);
        hero.PushShowInfo((-loss).ToString(CultureInfo.InvariantCulture), UI.Worse);
    }

    private IEnumerator<Wait> Vanish()
    {
        RemoveOccupancy();
        GameData.AddUsableGrid(matrixPos);
        yield return Wait.Seconds(GoneAfter);
        Owner.Destroy();
    }
}
