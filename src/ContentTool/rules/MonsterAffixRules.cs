/*
 * Checks the effect values of normal and elite affixes, which pairs of them must be kept apart,
 * and whether elites find an affix on their floors. Check runs the value rules on both affix
 * tables with the same three lists, then calls CheckElites for each family of tables, and last
 * looks up the Rivals. Types are matched by name and the pairs by the ids of their rows, so both
 * tables must be right for the exclusions to be checked.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>Values of what monsters can do: the game adds them with their sign.</summary>
internal static class MonsterAffixRules
{
    private static readonly MonsterAffixType[] Shares =
    [
        MonsterAffixType.eMagicResist, MonsterAffixType.eIronSkin, MonsterAffixType.eDodgeRateInc, MonsterAffixType.eGuard, MonsterAffixType.eHurtAura,
        MonsterAffixType.eMgAura, MonsterAffixType.eSuckBlood, MonsterAffixType.eRebirth, MonsterAffixType.eGridRoundHpRate, MonsterAffixType.eCureBoss,
        MonsterAffixType.eAtkAuraOfBoss, MonsterAffixType.eMgAuraOfBoss, MonsterAffixType.eMgAuraOfNormal, MonsterAffixType.eEliteAttackCall,
        MonsterAffixType.eEliteLifeAura, MonsterAffixType.eEliteResistAura, MonsterAffixType.eHitRateDec, MonsterAffixType.eMgSunder,
        MonsterAffixType.eResistSunder, MonsterAffixType.eDodgeDec,
    ];

    /// <summary>
    /// Kinds whose effect_val is a whole number other than 0. None of them may stand in Shares too,
    /// for no value would pass both rules.
    /// </summary>
    private static readonly MonsterAffixType[] Points =
    [
        MonsterAffixType.eAtkAuraEx, MonsterAffixType.eSkull, MonsterAffixType.eTakeAdvantage, MonsterAffixType.eAnger, MonsterAffixType.eArmorSunder,
        MonsterAffixType.eMagicBurningEx, MonsterAffixType.eExplode, MonsterAffixType.eCurse, MonsterAffixType.eWeaken, MonsterAffixType.eEtch,
    ];

    /// <summary>
    /// These must be negative, and no other kind may be. Each also stands in Shares or Points,
    /// which test its size: eCurse passes with -3, while 3 breaks only the rule of the sign.
    /// </summary>
    private static readonly MonsterAffixType[] Lowering =
    [
        MonsterAffixType.eHitRateDec, MonsterAffixType.eMgSunder, MonsterAffixType.eResistSunder, MonsterAffixType.eCurse, MonsterAffixType.eWeaken,
        MonsterAffixType.eDodgeDec,
    ];

    private static readonly (MonsterAffixType Normal, MonsterAffixType Elite)[] Rivals =
    [
        // Each of these pairs shares one mark on the monster, which the first to end takes away from the other.
        (MonsterAffixType.eMagicBurning, MonsterAffixType.eEliteCurer), (MonsterAffixType.eDmgTransfer, MonsterAffixType.eEliteShareLife),
        // Some heroes can kill an immune one only by opening the cells beside it: it must hold neither these shut nor the others alive.
        (MonsterAffixType.ePhysicalImmune, MonsterAffixType.eEliteGridLock), (MonsterAffixType.ePhysicalImmune, MonsterAffixType.eEliteUndeadAura),
        (MonsterAffixType.eMagicalImmune, MonsterAffixType.eEliteGridLock), (MonsterAffixType.eMagicalImmune, MonsterAffixType.eEliteUndeadAura),
    ];

    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        var check = new Checks(tables, faults);
        foreach (string table in new[] { "monster_affix_templete", "monster_elite_affix_templete" })
        {
            // Only the size is tested here, since some shares lower something: eHitRateDec passes
            // with -0.2. Its sign is left to the third rule.
            check.Every(table, "effect_val", static row => !Is(row, Shares) || Math.Abs(row.Number("effect_val")) is > 0 and < 1,
                "this kind is a share between 0 and 1");
            check.Every(table, "effect_val", static row => !Is(row, Points) || row.Number("effect_val") != 0 && row.Number("effect_val") % 1 == 0,
                "this kind counts whole points");
            // Both sides are compared as truths, so this also covers kinds in none of the lists:
            // they may have 0 or more, but nothing negative.
            check.Every(table, "effect_val", static row => row.Number("effect_val") < 0 == Is(row, Lowering),
                "kinds that lower something are negative, and only they");
        }
        foreach (string family in TableQueries.Families) CheckElites(tables, family, faults);
        // The method ends here without the table of exclusions, so a rule that doesn't need it
        // belongs above this line.
        if (!tables.TryGetValue("monster_elite_affix_exclude_templete", out var exclusions)) return;
        foreach (var (normal, elite) in Rivals)
        {
            // IdOf gives the id of the first row of the type, or null if there is none. A pair
            // with a null is passed over: an affix without a row has no id to exclude.
            string? one = IdOf("monster_affix_templete", normal), other = IdOf("monster_elite_affix_templete", elite);
            if (one != null && other != null && !exclusions.Rows.Exists(row => row["normal_affix_id"] == one && row["elite_affix_id"] == other))
                faults.Add(exclusions.Top, $"{exclusions.Name}: {normal} ({one}) and {elite} ({other}) don't get along on one monster and need a row");
        }

        string? IdOf(string table, MonsterAffixType type) => tables.Of(table).Find(row => row["type"] == $"{type}")?["id"];
    }

    /// <summary>An elite always gets an affix; the first one is never for those who shoot.</summary>
    private static void CheckElites(Dictionary<string, Table> tables, string family, Faults faults)
    {
        // The family is a suffix that ties this table to the scene_level table with the same
        // ending.
        string name = "monster_elite_affix_distribution_templete" + family;
        if (!tables.TryGetValue(name, out var ranges)) return;
        // Floors with a rate of 0 need no affix. On the others, affix 1 doesn't count: if it were
        // the only one, an elite who shoots would be left with none.
        foreach (var floor in tables.Of("scene_level" + family).Where(static row => row.Number("elite_monster_rate") > 0))
        {
            // A difficulty takes its own rows and those whose name comes before its own in the alphabet: eHell serves all.
            bool hasAffix = ranges.Rows.Exists(row => row["affix_id"] != "1" && row.Covers(floor.Int("floor_index"), "floor_min", "floor_max")
                && (family != "" || string.CompareOrdinal(row["scene_mode"], floor["mode"]) <= 0));
            // The fault goes to the top of the table, because a gap between ranges belongs to no
            // row.
            if (!hasAffix)
                faults.Add(ranges.Top, $"{name}: no affix for the elites of floor {floor["floor_index"]}, {floor["mode"]}");
        }
        // The loop above sees only floors that have a row in scene_level, so the open end needs a
        // test of its own. Here too affix 1 doesn't count.
        if (family != "" && !ranges.Rows.Exists(static row => row["affix_id"] != "1" && row.Int("floor_max") >= 9999))
            faults.Add(ranges.Top, $"{name}: the floors of this mode never end, so an affix must reach to 9999");
    }

    private static bool Is(Row row, MonsterAffixType[] types) => types.Any(type => row["type"] == $"{type}");
}
