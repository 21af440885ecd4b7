namespace Gorvath;

/// <summary>Heals the hero; large and small ones differ in their rows.</summary>
public sealed class BloodBottleSkill : PropSkillBase
{
    public BloodBottleSkill() => isTargetSelf = true;

    public override bool DoWork()
    {
        base.DoWork();
        target?.RestoreHp((int)attr!.effectVal);
        return true;
    }
}
