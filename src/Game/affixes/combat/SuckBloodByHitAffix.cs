namespace Gorvath;

/// <summary>Each hit moves a share of the target's full life to the owner.</summary>
public sealed class SuckBloodByHitAffix : CombatAttackAffixBase
{
    public override bool AutoWork()
    {
        if (target is null) return false;
        if (!owner.hasHit) return true;
        int life = Rates.ShareUp(target.MaxHp, affectVal);
        owner.RestoreHp(life);
        target.LoseHp(life);
        return true;
    }
}
