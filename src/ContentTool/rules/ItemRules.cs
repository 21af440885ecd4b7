/*
 * Checks items, the names of rare ones, and the prefixes and suffixes they can carry. Check tests
 * the items themselves and then runs CheckAffixes once for each of the two kinds of affix. That
 * tests the values of the affixes against the lists at the top and ends with CheckChoice, which
 * counts for each item how many kinds Allows lets through. A change to an item's type or quality,
 * or to a demand, can therefore bring a fault in the last step.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>Items, their affixes and their names.</summary>
internal static class ItemRules
{
    /// <summary>
    /// Also the highest quality_level, and the cap on the affix level that CheckChoice works out.
    /// </summary>
    private const int MostAffixLevel = 5;

    /// <summary>Affixes that work without a value.</summary>
    private static readonly HashSet<string> Valueless =
        [nameof(EquipPrefixType.eStunM), nameof(EquipPrefixType.eFreezeM), nameof(EquipPrefixType.eMultipleGrid), nameof(EquipSuffixType.eAttackByMp)];

    /// <summary>Affixes whose value is a share; the others give whole points.</summary>
    private static readonly HashSet<string> Shares =
    [
        nameof(EquipPrefixType.eHitRate), nameof(EquipPrefixType.eSputter), nameof(EquipPrefixType.eStealHpByHit), nameof(EquipPrefixType.eBrambles),
        nameof(EquipSuffixType.eResistAll), nameof(EquipSuffixType.eDodge), nameof(EquipSuffixType.eBlock), nameof(EquipSuffixType.eExp),
        nameof(EquipSuffixType.eCoin), nameof(EquipSuffixType.eCritical), nameof(EquipSuffixType.eAtkRate), nameof(EquipSuffixType.eArmorSunderRate),
        nameof(EquipSuffixType.eArmorRate), nameof(EquipSuffixType.eMg),
    ];

    /// <summary>
    /// These need both a trigger_rate and a round above 0. eStunM and eFreezeM stand in Valueless
    /// too: they have a chance and a length, but no value.
    /// </summary>
    private static readonly HashSet<string> Timed =
        [nameof(EquipPrefixType.eStunM), nameof(EquipPrefixType.ePoisonM), nameof(EquipPrefixType.eFreezeM), nameof(EquipSuffixType.eBleedM)];

    private static readonly HashSet<string> Targeting = [nameof(EquipPrefixType.eSputter), nameof(EquipPrefixType.eMultipleGrid)];

    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        var check = new Checks(tables, faults);
        const string items = "equip_templete";
        check.Has(items, "a first item of the heroes, which is always free", 1, 9, 43, 61);
        check.Every(items, "quality_level", static item => item.Int("quality_level") is >= 1 and <= MostAffixLevel, "it lies between 1 and 5");
        check.Every(items, "slot", static item => item["slot"] is not ("eUnknow" or "eMax"), "an item is worn somewhere");
        foreach (string column in new[] { "weapon_by_hand", "weapon_atk_range", "weapon_atk_mode" })
            check.Every(items, column, item => item["type"] != nameof(EquipType.eOffensive) || item[column] != "eUnknow", "a weapon needs it");
        check.Every(items, "max_atk", static item => item.Int("max_atk") >= item.Int("min_atk"), "it is no less than min_atk");
        check.Every(items, "max_def", static item => item.Int("max_def") >= item.Int("min_def"), "it is no less than min_def");
        // An item that asks for strength may not take strength away: -2 passes with req_strength 0
        // and fails with 5.
        foreach (string stat in new[] { "strength", "dex", "intelligence" })
            check.Every(items, stat, item => item.Int(stat) >= 0 || item.Int("req_" + stat) == 0, "an item can't lower what it asks for");

        if (tables.TryGetValue("rare_equip_name", out var names))
        {
            foreach (var type in Checks.Members<EquipSubType>().Where(type => !names.Rows.Exists(row => row["type"] == $"{type}")))
                faults.Add(names.Top, $"rare_equip_name: {type} has no name for rare items");
        }

        CheckAffixes<EquipPrefixType>(tables, faults, "prefix");
        CheckAffixes<EquipSuffixType>(tables, faults, "suffix");
    }

    /// <summary>
    /// The same rules serve prefixes and suffixes: kind builds the table names, so "prefix" gives
    /// prefix_templete and equip_prefix_templete, and T says which types need a row. Valueless,
    /// Shares and Timed therefore hold members of both enums.
    /// </summary>
    private static void CheckAffixes<T>(Dictionary<string, Table> tables, Faults faults, string kind) where T : struct, Enum
    {
        var check = new Checks(tables, faults);
        string affixes = kind + "_templete", demands = $"equip_{kind}_templete";
        if (!tables.TryGetValue(affixes, out var table)) return;
        foreach (var type in Checks.Members<T>().Where(type => !table.Rows.Exists(row => row["type"] == $"{type}")))
            faults.Add(table.Top, $"{affixes}: {type} has no row");
        // Exactly one of the two must be true, a value above 0 or a place in Valueless: eStunM
        // with 1 fails, and so does eHitRate with 0.
        check.Every(affixes, "min_val", static row => row.Number("min_val") > 0 != Valueless.Contains(row["type"]),
            "only kinds that work without a value have 0");
        check.Every(affixes, "max_val", static row => row.Number("max_val") >= row.Number("min_val"), "it is no less than min_val");
        // min_val needs no such test, since the check before keeps it at or below max_val.
        check.Every(affixes, "max_val", static row => !Shares.Contains(row["type"]) || row.Number("max_val") < 1,
            "this kind gives a share, which stays below 1");
        // The && binds before the ||: outside Shares both ends must be whole, so a range from 2 to
        // 4.5 fails.
        check.Every(affixes, "min_val", static row => Shares.Contains(row["type"]) || row.Number("min_val") % 1 == 0 && row.Number("max_val") % 1 == 0,
            "this kind gives whole points");
        check.Every(affixes, "trigger_rate", static row => row.Number("trigger_rate") > 0 || !Timed.Contains(row["type"]), "this kind comes by chance");
        check.Every(affixes, "round", static row => row.Int("round") > 0 || !Timed.Contains(row["type"]), "this kind lasts for some rounds");
        check.Every(affixes, "target_num", static row => row.Int("target_num") > 0 || !Targeting.Contains(row["type"]), "this kind needs a number of targets");
        check.Every(demands, "req_affix_level", static row => row.Int("req_affix_level") is >= 0 and <= MostAffixLevel, "affix levels are 0 to 5");
        CheckChoice(tables, faults, table, demands);
    }

    /// <summary>A rare item takes two prefixes and two suffixes of different kinds; even from the weakest monster it must find them.</summary>
    private static void CheckChoice(Dictionary<string, Table> tables, Faults faults, Table affixes, string demands)
    {
        if (!tables.ContainsKey(demands)) return;
        foreach (var item in tables.Of("equip_templete"))
        {
            int quality = item.Int("quality_level");
            // Qualities 1, 2 and 3 are less than 5 minus their half and give that half rounded
            // down: 0, 1 and 1. Quality 4 gives 2 * 4 - 5 = 3, and quality 5 gives 5.
            int level = quality < 5 - quality * 0.5f ? (int)(quality * 0.5f) : Math.Min(MostAffixLevel, 2 * quality - 5);
            // Types are counted, not rows: three demands that lead to affixes of one type make 1
            // kind, which is too few.
            int kinds = tables.Of(demands).Where(row => row.Int("req_affix_level") <= level && Allows(row, item))
                .Select(row => affixes.Find(row["affix_id"])?["type"]).Distinct().Count();
            if (kinds < 2)
                faults.Add(item.Place,
                    $"equip_templete, id {item["id"]}: a rare one needs 2 kinds of affix, and {demands} allows {kinds} at the affix level {level}");
        }
    }

    /// <summary>
    /// Tells whether a rare item of this sort may carry the affix. All the columns must fit, and
    /// the quality asked for must be eUnknow, eRare or eUnique. The attack range is compared only
    /// for eOffensive items.
    /// </summary>
    private static bool Allows(Row demand, Row item)
    {
        return Fits("req_equip_type", "type") && Fits("req_equip_class_type", "class_type") && Fits("req_equip_sub_type", "sub_type")
            && Fits("req_weapon_by_hand", "weapon_by_hand")
            && (item["type"] != nameof(EquipType.eOffensive) || Fits("req_weapon_atk_range", "weapon_atk_range"))
            && demand["req_equip_quality"] is nameof(EquipQuality.eUnknow) or nameof(EquipQuality.eRare) or nameof(EquipQuality.eUnique);

        // eUnknow in a demand lets anything through. The comparison is by text, so the name taken
        // from EquipType serves for all these columns.
        bool Fits(string asked, string own) => demand[asked] == nameof(EquipType.eUnknow) || demand[asked] == item[own];
    }
}
