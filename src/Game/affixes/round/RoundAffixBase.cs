namespace Gorvath;

/// <summary>Runs once a round, unless the owner is stone.</summary>
public abstract class RoundAffixBase : AffixSkillBase
{
    protected RoundAffixBase() => usageType = AffixUsageType.eRound;

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        if (!actor.roundAffixList.Contains(this)) actor.roundAffixList.Add(this);
    }

    public override void UnInit() => owner.roundAffixList.Remove(this);
}
