/*
 * Turns a prefix type into a newly built affix. Each call makes its own object, so state held in
 * instance fields, such as the status that StatusAffixBase keeps, is not shared between two
 * results. The affix comes back without an owner, which it needs before it can work.
 */
namespace Gorvath;

/// <summary>
/// A prefix type without an arm here yields null and no error, so callers must expect that. Similar
/// types differ in effect: eRestoreHpByHit only heals the owner, while eStealHpByHit also takes the
/// life from the target.
/// </summary>
public static class EquipPrefixFactory
{
    /// <summary>A new affix; null for a type that has none.</summary>
    public static AffixSkillBase? GenerateByType(EquipPrefixType type) => type switch
    {
        EquipPrefixType.eTurnOverDmg => new GridRoundAtkAffix(),
        EquipPrefixType.eStunM => new StunMAffix(),
        EquipPrefixType.ePoisonM => new PoisonMAffix(),
        EquipPrefixType.eFreezeM => new FrostMAffix(),
        EquipPrefixType.eHitRate => new HitRateAffix(),
        EquipPrefixType.eSputter => new SputterAffix(),
        EquipPrefixType.eRestoreHpByKill => new HpIncByKillAffix(),
        EquipPrefixType.eRestoreMpByKill => new MpIncByKillAffix(),
        EquipPrefixType.eRestoreHpByHit => new HpIncByHitAffix(),
        EquipPrefixType.eBrambles => new BounceAffix(),
        EquipPrefixType.eStealHpByHit => new SuckBloodByHitAffix(),
        EquipPrefixType.eMultipleGrid => new GridRoundTwiceAffix(),
        EquipPrefixType.eRestoreMpByLevel => new LevelMpAffix(),
        EquipPrefixType.eRestoreHpByRound => new RoundHpAffix(),
        EquipPrefixType.eRestoreHpByGrid => new GridRoundHpAffix(),
        EquipPrefixType.eRestoreHpByLevel => new LevelHpAffix(),
        _ => null,
    };
}
