namespace Gorvath;

/// <summary>Each monster in view blocks one blow, once.</summary>
public sealed class GuardAllMonsterAffix : AuraAffixBase<GuardAllMonsterAffix>
{
    protected override ActorBuffState Buff => ActorBuffState.eBlockOnce;

    protected override void SetEffect(Monster monster, float rate)
    {
        if (!float.IsNegative(rate)) SkillFxManager.ShowOneShotShieldForMonster(monster);
    }
}
