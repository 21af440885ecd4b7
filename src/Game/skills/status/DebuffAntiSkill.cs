namespace Gorvath;

/// <summary>No poison takes hold.</summary>
public sealed class DebuffAntiSkill : GuardSkillBase
{
    public DebuffAntiSkill() : base(ActorBuffState.eDebuffAntiByProp) => isClearByLevel = true;
}
