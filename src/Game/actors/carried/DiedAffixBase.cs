namespace Gorvath;

/// <summary>Runs when the owner dies.</summary>
public abstract class DiedAffixBase : AffixSkillBase
{
    /// <summary>Brings the owner back. The first such affix runs alone.</summary>
    public bool isRebirth;

    protected DiedAffixBase()
    {
        usageType = AffixUsageType.eDied;
        isTargetSelf = true;
    }

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        actor.diedAffixList.Add(this);
    }

    public override void UnInit() => owner.diedAffixList.Remove(this);
}
