/*
 * Checks the tables of gods, blessings and curses, and adds a fault for each rule that a row
 * breaks. Check first settles which rows must exist, then how blessings belong to their gods and
 * gods to the difficulties, and last which values each kind may have. The name lists at the top
 * choose the kinds for most value rules, so a new GodBuffType or GodDebuffType may have to be
 * entered there to be checked in full.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>Gods, their blessings and their curses.</summary>
internal static class GodRules
{
    private const string Blessings = "god_buff_templete", Curses = "god_debuff_templete", Farewells = "god_debuff_out_templete";

    /// <summary>Blessings that come by chance.</summary>
    private static readonly string[] ByChance = Names(
        GodBuffType.eBuffOfRockIII, GodBuffType.eBuffOfContractIII, GodBuffType.eBuffOfRevengeIII, GodBuffType.eBuffOfMagicI, GodBuffType.eBuffOfMagicII,
        GodBuffType.eBuffOfMagicIII, GodBuffType.eBuffOfGoblin, GodBuffType.eBuffOfCureIII, GodBuffType.eBuffOfCombatI);

    /// <summary>
    /// Kinds whose effect_val must lie between 0 and 1, both ends left out. A kind can't stand here
    /// and in Points at once, for no value would pass both rules.
    /// </summary>
    private static readonly string[] Shares = Names(
        GodBuffType.eBuffOfRockI, GodBuffType.eBuffOfRockII, GodBuffType.eBuffOfContractIII, GodBuffType.eBuffOfRevengeI, GodBuffType.eBuffOfRevengeIII,
        GodBuffType.eBuffOfCureIII, GodBuffType.eBuffOfDesolationI, GodBuffType.eBuffOfEvil, GodBuffType.eBuffOfEvilI);

    /// <summary>
    /// Kinds whose effect_val is a whole number from 1 up: 2 passes, 0.5 and 1.5 don't. For a kind
    /// in neither list, such as eBuffOfMagicII, effect_val is only kept from being negative.
    /// </summary>
    private static readonly string[] Points = Names(
        GodBuffType.eBuffOfContractI, GodBuffType.eBuffOfContractII, GodBuffType.eBuffOfRevengeII, GodBuffType.eBuffOfMagic, GodBuffType.eBuffOfMagicI,
        GodBuffType.eBuffOfMagicIII, GodBuffType.eBuffOfGoblin, GodBuffType.eBuffOfGoblinI, GodBuffType.eBuffOfGoblinII, GodBuffType.eBuffOfGoblinIII,
        GodBuffType.eBuffOfCureI, GodBuffType.eBuffOfCombat, GodBuffType.eBuffOfCombatI, GodBuffType.eBuffOfDesolationII, GodBuffType.eBuffOfDesolationIII);

    /// <summary>
    /// Curses whose effect_val must be below 0. eDebuffOfRock goes the other way and has a rule of
    /// its own.
    /// </summary>
    private static readonly string[] Lowering = Names(
        GodDebuffType.eDebuffOfContract, GodDebuffType.eDebuffOfRevenge, GodDebuffType.eDebuffOfMagic, GodDebuffType.eDebuffOfCure);

    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        var check = new Checks(tables, faults);
        check.OneEach<GodType>("god_templete", "type");
        check.OneEach<GodBuffType>(Blessings, "type");
        check.OneEach<GodDebuffType>(Curses, "type");
        check.OneEach<GodDebuffType>(Farewells, "type");
        check.EachHas("god_templete", Farewells, "god_id", "row");
        check.Counts(Blessings, "level", "god_id", first: 0);
        if (tables.TryGetValue("god_templete", out var gods))
        {
            // The type follows from the god's number and the level: god 2 at level 0 must have
            // blessing number 4 * 2 - 3 + 0 = 5, and at level 3 number 8. This is why levels count
            // from 0 above. A god_id that finds no god gives null, which TryParse refuses, so that
            // row is a fault too.
            check.Every(Blessings, "type",
                row => Enum.TryParse(gods.Find(row["god_id"])?["type"], out GodType god)
                    && row["type"] == $"{(GodBuffType)(4 * (int)god - 3 + row.Int("level"))}",
                "each god has four of his own, in the order of their levels");
        }
        if (tables.ContainsKey("god_group_templete"))
        {
            // A pair without rows gives an empty group, not an exception, so a missing row and a
            // doubled one both fail the count of exactly 1.
            var appearances = tables.Of("god_group_templete").ToLookup(static row => (row["main_id"], row["scene_mode"]));
            foreach (var god in tables.Of("god_templete"))
            {
                foreach (string mode in TableQueries.Difficulties.Where(mode => appearances[(god["id"], mode)].Count() != 1))
                    faults.Add(god.Place, $"god_templete, id {god["id"]}: god_group_templete needs exactly one row of the god for {mode}, or he never appears");
            }
        }
        check.Every(Blessings, "trigger_rate", static row => row.Number("trigger_rate") > 0 || !ByChance.Contains(row["type"]),
            "this blessing comes by chance");
        check.Every(Blessings, "effect_val", static row => row.Number("effect_val") >= 0, "blessings are added: none is negative");
        check.Every(Blessings, "effect_val", static row => row.Number("effect_val") is > 0 and < 1 || !Shares.Contains(row["type"]),
            "this blessing is a share between 0 and 1");
        check.Every(Blessings, "effect_val", static row => row.Number("effect_val") >= 1 && row.Number("effect_val") % 1 == 0 || !Points.Contains(row["type"]),
            "this blessing gives whole points, at least 1");
        check.Every(Blessings, "effect_val",
            static row => row.Number("effect_val") > 0 || row["type"] is not (nameof(GodBuffType.eBuffOfRock) or nameof(GodBuffType.eBuffOfContract)),
            "it must be above 0");
        check.Every(Curses, "effect_val", static row => row.Number("effect_val") < 0 || !Lowering.Contains(row["type"]),
            "this curse is added and must be negative");
        check.Every(Curses, "effect_val", static row => row.Number("effect_val") > 0 || row["type"] != nameof(GodDebuffType.eDebuffOfRock),
            "this curse is added to the damage taken and must be positive");
        // Here the exception is named, not the kinds under the rule: a new GodDebuffType must be
        // negative in this table unless it is excepted too.
        check.Every(Farewells, "effect_val", static row => row.Number("effect_val") < 0 || row["type"] == nameof(GodDebuffType.eDebuffOfDesolation),
            "it is added and must be negative");
        check.Every("god_buff_mv_templete", "require_num", static row => row.Int("require_num") > 0, "a tattoo asks for at least 1 stone, or has no row");
    }

    /// <summary>
    /// The type columns hold names of enum members, so the lists become text to be compared with
    /// them.
    /// </summary>
    private static string[] Names<T>(params T[] types) where T : struct, Enum => Array.ConvertAll(types, static type => $"{type}");
}
