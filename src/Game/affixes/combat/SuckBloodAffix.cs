using Gorvath.Engine;

namespace Gorvath;

/// <summary>The owner heals by a share of its blow, even above its maximum: up to twice as much, and only while it has the power.</summary>
public sealed class SuckBloodAffix : CombatAttackAffixBase
{
    private const int Most = 2;

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        int heal = Math.Min(Rates.ShareUp(owner.realDmg, affectVal), Most * owner.MaxHp - owner.Hp);
        if (heal > 0) owner.RestoreHpByClamp(heal, isClamp: false);
        return true;
    }

    public override void UnInit()
    {
        base.UnInit();
        if (owner.Exists() && owner.Hp > owner.MaxHp) owner.Hp = owner.MaxHp;
    }
}
