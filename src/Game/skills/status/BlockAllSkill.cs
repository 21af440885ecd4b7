namespace Gorvath;

/// <summary>No blow reaches the hero.</summary>
public sealed class BlockAllSkill() : BlockSkillBase(ActorBuffState.eBlockAll)
{
    protected override bool IsTried => target.attackActor != null;
}
