namespace Gorvath;

/// <summary>Is to parry blows. No fight asks for it so far, so its rounds don't run down.</summary>
public sealed class BlockSkill() : BlockSkillBase(ActorBuffState.eBlockCall)
{
    protected override bool IsTried => target.blockType == ActorBuffState.eBlockCall;
}
