namespace Gorvath.Benchmark;

/// <summary>When a player who knows them uses his skills and props.</summary>
internal static class Purposes
{
    public static Purpose Of(SkillType type) => type switch
    {
        SkillType.eStun or SkillType.eFireBall or SkillType.eFireBallEx or SkillType.eBleeding or SkillType.eSheep or SkillType.eSunderAtkAndHp or SkillType.eFrostEx => Purpose.Strike,
        SkillType.eMissile or SkillType.eAtkAndRestore or SkillType.eMultipleTarget or SkillType.eArmorCleaner => Purpose.Storm,
        SkillType.eBattleRoar or SkillType.eBleedingPlus or SkillType.eCrush or SkillType.eDodgeInc or SkillType.eBlock or SkillType.eBounce or SkillType.eAtk or SkillType.eAtkEx
            or SkillType.eArmor or SkillType.eArmorShield or SkillType.eStealAtk or SkillType.eDmg2Hp or SkillType.eUndead or SkillType.eSuckAttack or SkillType.eBloodSacrifice
            or SkillType.eChangeState or SkillType.eMagicCall or SkillType.eMagicCallEx => Purpose.Ready,
        SkillType.eHeal or SkillType.eLifeGuard or SkillType.eRevenge => Purpose.Heal,
        _ => Purpose.Never,
    };

    public static Purpose Of(PropType type) => type switch
    {
        PropType.eFlyCutter or PropType.ePirateMachete or PropType.eSoulHarvest or PropType.eKillerByAtk or PropType.eKillerByHp or PropType.eKillEliteMonster or PropType.eExcalibur
            or PropType.eCoinGift or PropType.eSuckStone or PropType.eMultiAttack or PropType.eHammer or PropType.ePetrochemical or PropType.eAtkSunder or PropType.eLoseAffix => Purpose.Strike,
        PropType.eKillerByRandom or PropType.eBomb or PropType.eHorrorHelmet or PropType.eMagicGift or PropType.eRandomGift or PropType.ePetrochemicalAll or PropType.eIceCrystal
            or PropType.eAllMonsterAtkDown or PropType.eLoseAllAffix => Purpose.Storm,
        PropType.eHitCall or PropType.eCriticalCall or PropType.eCross => Purpose.Ready,
        PropType.eLittleBloodBottle or PropType.eBigBloodBottle or PropType.eInjection or PropType.eArmor2Hp => Purpose.Heal,
        PropType.eLittleMagicBottle or PropType.eBigMagicBottle => Purpose.Mana,
        PropType.ePropGift or PropType.eTrapClean or PropType.ePropMark => Purpose.Now,
        PropType.eMasterKey or PropType.eDrill => Purpose.Open,
        _ => Purpose.Never,
    };
}
