namespace Gorvath;

/// <summary>Runs when a cell is opened as a turn, before the <see cref="GridRoundAffixBase"/> of all actors.</summary>
public abstract class GridTurnOverAffixBase : AffixSkillBase
{
    /// <summary>The cell that was opened last as a turn.</summary>
    public static MaskGrid? targetGrid;

    protected GridTurnOverAffixBase() => (usageType, isTargetSelf) = (AffixUsageType.eGridTurnOver, true);

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        actor.gridTurnOverAffixList.Add(this);
    }

    public override void UnInit() => owner.gridTurnOverAffixList.Remove(this);
}
