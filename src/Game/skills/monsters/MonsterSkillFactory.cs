/*
 * Turns a monster's active skill type into a new skill object through one switch. The four ball
 * types share one class, and its constructor is not told which of them was asked for.
 */
namespace Gorvath;

/// <summary>
/// A type without its own arm falls to the last one without an error, so a new skill needs an arm
/// here.
/// </summary>
public static class MonsterSkillFactory
{
    /// <summary>A new skill; null for a type that has none.</summary>
    public static MonsterSkillBase? GenerateByType(MonsterActiveSkillType type) => type switch
    {
        MonsterActiveSkillType.eReduceHp => new MonsterHpDecSkill(),
        MonsterActiveSkillType.eReduceDef => new MonsterArmorSunderSkill(),
        MonsterActiveSkillType.eReduceResist => new MonsterResistSunderSkill(),
        MonsterActiveSkillType.eHurtEnhance => new MonsterHurtEnhanceSkill(),
        MonsterActiveSkillType.eFireBall or MonsterActiveSkillType.eThunderBall or MonsterActiveSkillType.eIceBall or MonsterActiveSkillType.ePoisonBall =>
            new MonsterElemetalEnchantingSkill(),
        MonsterActiveSkillType.ePoison => new MonsterPoisonSkill(),
        MonsterActiveSkillType.eBleeding => new MonsterBleedingSkill(),
        MonsterActiveSkillType.eBurning => new MonsterBurningSkill(),
        MonsterActiveSkillType.eReduceHurt => new MonsterMgSkill(),
        MonsterActiveSkillType.eCurse => new MonsterCurseSkill(),
        _ => null,
    };
}
