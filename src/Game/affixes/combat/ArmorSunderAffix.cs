/*
 * Takes Amount from the target's armor, but only when the base check passes; otherwise no effect
 * is shown either.
 */
namespace Gorvath;

/// <summary>Each blow breaks armor.</summary>
public sealed class ArmorSunderAffix : CombatAttackAffixBase
{
    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        target.LoseArmor(Amount);
        SkillFxManager.ShowShieldBrokenFx();
        return true;
    }
}
