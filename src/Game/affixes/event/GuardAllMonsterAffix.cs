namespace Gorvath;

/// <summary>Each monster in view blocks one blow, once.</summary>
public sealed class GuardAllMonsterAffix : AuraAffixBase<GuardAllMonsterAffix>
{
    protected override ActorBuffState Buff => ActorBuffState.eBlockOnce;

    protected override void SetEffect(Monster monster, float rate)
    {
        // its value is 0, and comes back as -0 when it ends
        if (!float.IsNegative(rate)) SkillFxManager.ShowOneShotShieldForMonster(monster);
    }
}
