/*
 * Sorts skills and props by the moment at which the player uses them. Skills go by rule after the
 * named types: one that is not aimed at himself is a Strike; of the rest, one with rounds above 0
 * is Ready and one without is a Storm. The named types must stay above these arms, since the last
 * two take whatever is left.
 */
namespace Gorvath.Benchmark;

/// <summary>When a player who knows them uses his skills and props.</summary>
internal static class Purposes
{
    /// <summary>Only those are named that heal, or that cost more than mana; what the others are good for shows.</summary>
    public static Purpose Of(HeroSkillAttribute row) => row.skillType switch
    {
        SkillType.eHeal or SkillType.eLifeGuard or SkillType.eRevenge => Purpose.Heal,
        SkillType.eArmorShield => Purpose.Ready,
        SkillType.eCoinAtk or SkillType.eHurtAll or SkillType.eFogField or SkillType.eMarker => Purpose.Never,
        _ when HeroSkillFactory.GenerateByType(row.skillType) is { isTargetSelf: false } => Purpose.Strike,
        _ => row.round > 0 ? Purpose.Ready : Purpose.Storm,
    };

    /// <summary>
    /// Props go by name alone, and nothing about them is derived. A type that no arm names comes
    /// out as Never, so a new prop has to be entered here to get another purpose.
    /// </summary>
    public static Purpose Of(PropType type) => type switch
    {
        PropType.eFlyCutter or PropType.ePirateMachete or PropType.eSoulHarvest or PropType.eKillerByAtk or PropType.eKillerByHp
            or PropType.eKillEliteMonster or PropType.eExcalibur or PropType.eCoinGift or PropType.eSuckStone or PropType.eMultiAttack
            or PropType.eHammer or PropType.ePetrochemical or PropType.eAtkSunder or PropType.eLoseAffix => Purpose.Strike,
        PropType.eKillerByRandom or PropType.eBomb or PropType.eHorrorHelmet or PropType.eMagicGift or PropType.eRandomGift
            or PropType.ePetrochemicalAll or PropType.eIceCrystal or PropType.eAllMonsterAtkDown or PropType.eLoseAllAffix => Purpose.Storm,
        PropType.eHitCall or PropType.eCriticalCall or PropType.eCross => Purpose.Ready,
        PropType.eLittleBloodBottle or PropType.eBigBloodBottle or PropType.eInjection or PropType.eArmor2Hp => Purpose.Heal,
        PropType.eLittleMagicBottle or PropType.eBigMagicBottle => Purpose.Mana,
        PropType.ePropGift or PropType.eTrapClean or PropType.ePropMark => Purpose.Now,
        PropType.eMasterKey or PropType.eDrill => Purpose.Open,
        _ => Purpose.Never,
    };
}
