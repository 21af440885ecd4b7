/*
 * Heals the owner by Amount when hasHit is set, without the base class's eCanNotHurt check.
 */
namespace Gorvath;

/// <summary>Each hit heals the owner.</summary>
public sealed class HpIncByHitAffix : CombatAttackAffixBase
{
    public override bool AutoWork()
    {
        if (target is null) return false;
        if (owner.hasHit) owner.RestoreHp(Amount);
        return true;
    }
}
