/*
 * Turns the type of a blessing into the affix that carries it out. GodAttribute.Bless calls it,
 * then sets godBuff, activates the affix with the values of the row and files it in one of the
 * hero's lists. The affix comes without those values, so it is of no use until then.
 */
namespace Gorvath;

/// <summary>
/// Each call makes a new object, which matters because affixes keep state: GodAffixBase remembers
/// in isUsed whether it has been applied, and a shared one would skip its second Init. For
/// eBuffOfCureII the result is a CurseImmuneAffix, whose Init adds eCurseImmune to its target. A
/// type left out here gives null; Bless then does nothing, yet Sati still raises the level and
/// returns true, so a new type needs its entry here.
/// </summary>
public static class GodBuffAffixFacotry
{
    /// <summary>A new affix; null for a type that has none.</summary>
    public static AffixSkillBase? GenerateByType(GodBuffType type) => type switch
    {
        GodBuffType.eBuffOfRock => new RockBuffAffix(),
        GodBuffType.eBuffOfRockI => new ResistAllAffix(),
        GodBuffType.eBuffOfRockII => new HpRateAffix { isAutoRefresh = true },
        GodBuffType.eBuffOfRockIII => new CriticalCallAffix(),
        GodBuffType.eBuffOfContract => new ContractBuffAffix(),
        GodBuffType.eBuffOfContractI => new HpRestoreAffix(),
        GodBuffType.eBuffOfContractII => new PoisonDecAffix(),
        GodBuffType.eBuffOfContractIII => new SecondAttackAffix(),
        GodBuffType.eBuffOfRevenge => new RevengeBuffAffix(),
        GodBuffType.eBuffOfRevengeI => new CriticalAffix(),
        GodBuffType.eBuffOfRevengeII => new SoulIncByKillAffix(),
        GodBuffType.eBuffOfRevengeIII => new DodgeIncExAffix(),
        GodBuffType.eBuffOfMagic => new MagicBuffAffix(),
        GodBuffType.eBuffOfMagicI => new MpRestoreByBeAtkAffix(),
        GodBuffType.eBuffOfMagicII => new GridRoundMpAffix(),
        GodBuffType.eBuffOfMagicIII => new MpRestoreBySkillUsedAffix(),
        GodBuffType.eBuffOfGoblin => new GoblinBuffAffix(),
        GodBuffType.eBuffOfGoblinI => new MFAffix(),
        GodBuffType.eBuffOfGoblinII => new CoinIncByKillAffix(),
        GodBuffType.eBuffOfGoblinIII => new LevelIncAffix(),
        GodBuffType.eBuffOfCure => new CureBuffAffix(),
        GodBuffType.eBuffOfCureI => new SoulHpAffix(),
        GodBuffType.eBuffOfCureII => new CurseImmuneAffix(),
        GodBuffType.eBuffOfCureIII => new Rebirth2Affix(),
        GodBuffType.eBuffOfCombat => new CombateBuffAffix(),
        GodBuffType.eBuffOfCombatI => new HpRestoreByKillAffix(),
        GodBuffType.eBuffOfCombatII => new WeakenImmuneAffix(),
        GodBuffType.eBuffOfCombatIII => new HpRestoreExAffix(),
        GodBuffType.eBuffOfDesolation => new DesolationBuffAffix(),
        GodBuffType.eBuffOfDesolationI => new ExpAffix(),
        GodBuffType.eBuffOfDesolationII => new GridRoundArmorAffix(),
        GodBuffType.eBuffOfDesolationIII => new MagicBltAffix(),
        GodBuffType.eBuffOfEvil => new EvilBuffAffix(),
        GodBuffType.eBuffOfEvilI => new BloodVialRateIncAffix(),
        GodBuffType.eBuffOfEvilII => new HeroBloodEnhanceSkill(),
        GodBuffType.eBuffOfEvilIII => new TrapMarkAffix(),
        _ => null,
    };
}
