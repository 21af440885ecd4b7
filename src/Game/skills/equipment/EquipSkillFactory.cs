namespace Gorvath;

/// <summary>The skills that an item can lend its wearer. No item does yet.</summary>
public static class EquipSkillFactory
{
    /// <summary>A new skill; null for a type that has none.</summary>
    public static SkillBase? GenerateByType(EquipManualSkillType type) => type switch
    {
        EquipManualSkillType.eHpToMp => new EquipHptoMpSkill(),
        EquipManualSkillType.eMpToHp => new EquipMpToHpSkill(),
        EquipManualSkillType.eDodge => new EquipDodgeSkill(),
        EquipManualSkillType.eDefend => new EquipDefendSkill(),
        EquipManualSkillType.eTreat => new EquipTreatSkill(),
        EquipManualSkillType.eTreatPlus => new EquipTreatPlusSkill(),
        EquipManualSkillType.eCurse => new EquipCurseSkill(),
        EquipManualSkillType.eDeadCall => new EquipDeadCallSkill(),
        EquipManualSkillType.eFire => new EquipElementalSkill(MagicType.eFire),
        EquipManualSkillType.eThunder => new EquipElementalSkill(MagicType.eThunder),
        EquipManualSkillType.eFrost => new EquipElementalSkill(MagicType.eFrost),
        EquipManualSkillType.ePoison => new EquipElementalSkill(MagicType.ePoison),
        EquipManualSkillType.eHit => new EquipHitSkill(),
        EquipManualSkillType.eResistEnhance => new EquipResistEnhanceSkill(),
        EquipManualSkillType.eSunderArmor => new EquipSunderArmorSkill(),
        _ => null,
    };
}
