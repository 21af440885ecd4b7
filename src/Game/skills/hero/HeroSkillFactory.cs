/*
 * Turns a SkillType into a fresh skill object through one switch. Each call makes a new instance,
 * so fields such as isUsed start clean for every skill made, while static ones, such as the decoy
 * in HeroMagicCallSkill, are shared between instances. The caller has to handle null.
 */
namespace Gorvath;

/// <summary>
/// A new hero skill needs its own arm here, or its type falls through to null without any error. Go
/// by the arms and not by the names when looking for a class: eFireBallEx makes a
/// HeroFireBallMultiSkill, eCoinAtk a HeroCoinsAtkSkill, and eBlock a BlockPhysicSkill, which lacks
/// the Hero prefix.
/// </summary>
public static class HeroSkillFactory
{
    /// <summary>A new skill; null for a type that has none.</summary>
    public static SkillBase? GenerateByType(SkillType type) => type switch
    {
        SkillType.eStun => new HeroStunSkill(),
        SkillType.eFireBall => new HeroFireBallSkill(),
        SkillType.eFireBallEx => new HeroFireBallMultiSkill(),
        SkillType.eBattleRoar => new HeroBattleRoarSkill(),
        SkillType.eBleeding => new HeroBleedingSkill(),
        SkillType.eSheep => new HeroSheepSkill(),
        SkillType.eMissile => new HeroMissileSkill(),
        SkillType.eMagicCall => new HeroMagicCallSkill(),
        SkillType.eMagicCallEx => new HeroMagicCallExSkill(),
        SkillType.eBleedingPlus => new HeroBleedingPlusSkill(),
        SkillType.eCrush => new HeroCrushSkill(),
        SkillType.eLifeGuard => new HeroLifeGuardSkill(),
        SkillType.eDmg2Hp => new HeroDmg2HpSkill(),
        SkillType.eUndead => new HeroFireRainSkill(),
        SkillType.eSuckAttack => new HeroSuckSkill(),
        SkillType.eBloodSacrifice => new HeroBloodSacrificeSkill(),
        SkillType.eFogField => new HeroFogFieldSkill(),
        SkillType.eHeal => new HeroHealSkill(),
        SkillType.eDodgeInc => new HeroDodgeSkill(),
        SkillType.eBlock => new BlockPhysicSkill(),
        SkillType.eBounce => new HeroBounceSkill(),
        SkillType.eAtk => new HeroAtkSkill(),
        SkillType.eAtkEx => new HeroAtkExSkill(),
        SkillType.eArmor => new HeroArmorSkill(),
        SkillType.eArmorShield => new HeroArmorShieldSkill(),
        SkillType.eCoinAtk => new HeroCoinsAtkSkill(),
        SkillType.eAtkAndRestore => new HeroAtkAndRestoreSkill(),
        SkillType.eChangeState => new HeroChangeStateSkill(),
        SkillType.eSunderAtkAndHp => new HeroSunderAtkAndHpSkill(),
        SkillType.eMultipleTarget => new HeroMultipleTargetSkill(),
        SkillType.eFrostEx => new HeroFrostExSkill(),
        SkillType.eStealAtk => new HeroStealAtkSkill(),
        SkillType.eHurtAll => new HeroHurtAllSkill(),
        SkillType.eRevenge => new HeroRevengeSkill(),
        SkillType.eArmorCleaner => new HeroArmorCleanerSkill(),
        SkillType.eMarker => new HeroMarkerSkill(),
        _ => null,
    };
}
