namespace Gorvath;

/// <summary>No poison takes hold of the hero.</summary>
public sealed class DebuffAntiSkill : GuardSkillBase
{
    public DebuffAntiSkill() : base(ActorBuffState.eDebuffAntiByProp) => isClearByLevel = true;
}
