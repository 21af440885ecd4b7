namespace Gorvath;

/// <summary>No blow gets through.</summary>
public sealed class BlockAllSkill() : BlockSkillBase(ActorBuffState.eBlockAll)
{
    protected override bool IsTried => target.attackActor != null;
}
