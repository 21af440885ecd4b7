/*
 * Rolls only once a cell is known, then lets Amount fly from it. GoblinBuffAffix inherits this and
 * adds its own effects.
 */
namespace Gorvath;

/// <summary>Coins may lie under a cover.</summary>
public class GridRoundCoinAffix : GridTurnOverAffixBase
{
    public override bool AutoWork()
    {
        if (isSuspend || targetGrid is not { } cell || !Roll()) return true;
        SkillFxManager.ShowMoneyFly(cell.Owner.Position, Amount, false);
        AudioManager.GetInstance()?.PlayPickBox();
        return true;
    }
}
