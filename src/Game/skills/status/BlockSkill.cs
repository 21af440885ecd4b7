namespace Gorvath;

/// <summary>Promises to parry. No fight has kept the promise so far, so its rounds don't run down.</summary>
public sealed class BlockSkill() : BlockSkillBase(ActorBuffState.eBlockCall)
{
    protected override bool IsTried => target.blockType == ActorBuffState.eBlockCall;
}
