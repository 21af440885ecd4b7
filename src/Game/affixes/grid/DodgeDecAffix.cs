/*
 * Follows the length of GameData.openedGridList and applies only the cells added since the last
 * run, so no cell counts twice.
 */
namespace Gorvath;

/// <summary>Dodges less with every opened cell.</summary>
public sealed class DodgeDecAffix : GridRoundAffixBase
{
    /// <summary>The cells that have counted already.</summary>
    private int openGridCount;

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        AutoWork();
    }

    public override bool AutoWork()
    {
        int opened = GameData.openedGridList.Count;
        // Leaving here keeps openGridCount as it was, so cells opened during a suspension are made
        // up for later.
        if (targetGrid is null || isSuspend || opened <= openGridCount) return true;
        // With 3 cells counted and 5 opened, this adds 2 times affectVal.
        owner.AttrMaxEnhance(new BaseAttribute { extAttr = { dodgeRate = (opened - openGridCount) * affectVal } }, true);
        openGridCount = opened;
        return true;
    }
}
