using Gorvath.Engine;

namespace Gorvath;

/// <summary>Runs when a cell was opened as a turn.</summary>
public abstract class GridRoundAffixBase : AffixSkillBase
{
    /// <summary>The cell that was opened last as a turn.</summary>
    public static MaskGrid? targetGrid;

    protected GridRoundAffixBase() => usageType = AffixUsageType.eGridRound;

    /// <summary>The monster that the cell hid.</summary>
    protected static Monster? Revealed => targetGrid is { bindType: MaskGridBindType.eMonster } cell ? cell.bindObject.OrNone()?.Get<Monster>() : null;

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        actor.gridRoundAffixList.Add(this);
    }

    public override void UnInit() => owner.gridRoundAffixList.Remove(this);
}
