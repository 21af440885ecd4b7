namespace Gorvath;

/// <summary>The owner heals by a share of its blow, even above its maximum.</summary>
public sealed class SuckBloodAffix : CombatAttackAffixBase
{
    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        int heal = Rates.ShareUp(owner.realDmg, affectVal);
        if (heal > 0) owner.RestoreHpByClamp(heal, isClamp: false);
        return true;
    }
}
