namespace Gorvath;

/// <summary>Costs its bearer a share of the caster's blow each round, from the second one on.</summary>
public sealed class BurningSkill : MultiTargetsSkillBase
{
    /// <summary>The blow at the cast.</summary>
    public int dmgBase;

    public BurningSkill() => isTargetActive = true;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if (!isUsed) dmgBase = owner?.GetFinalDmg(EquipSlot.eMainHand) ?? 0;
        if (isUsed || isOverlap) target.BeMagicalAttacked((int)(dmgBase * attr.val), MagicType.eFire, isBeatBack: false, needSound: true);
        return isUsed = true;
    }
}
