/*
 * Holds conquests, perks and their levels to what the game and its saves count on, then looks at
 * the tables with the player's own rows. Most rules go through one Checks object, where a
 * condition is true for a row in order. Rules that need a sum or a count over several rows are
 * worked out here and put into the same fault list.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>What a player wins for good: conquests, perks, and the rows that hold his own progress.</summary>
internal static class ProgressRules
{
    private const string Conquests = "conquer_templete", Perks = "carry_over_templete", Levels = "carry_over_group_templete";

    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        var check = new Checks(tables, faults);
        check.OneEach<ConquerType>(Conquests, "type");
        // A row that is no game mode passes at once, so this rule binds only the two types in
        // IsMode.
        check.Every(Conquests, "scene_mode", static row => !IsMode(row) || row["scene_mode"] == nameof(SceneMode.eUnknow),
            "a game mode that is won must be eUnknow here, or the boss won't open it");
        check.Every(Conquests, "game_mode", static row => !IsMode(row) || row["game_mode"] is nameof(GameMode.eUnknow) or nameof(GameMode.eNormal),
            "it is won in the ordinary dungeon: eUnknow or eNormal");
        check.Every(Conquests, "drop_rate", static row => !IsMode(row) || row.Number("drop_rate") == 0, "a game mode is won, not found: 0");
        check.Every(Conquests, "floor_max", static row => row.Int("floor_max") >= row.Int("floor_min"), "it is no less than floor_min");

        check.OneEach<CarryOverType>(Perks, "type");
        // Ids above 2 pass. For the others the type must be the name of the member with that
        // number, so swapping the types of 1 and 2 gives two faults.
        check.Every(Perks, "type", static row => row.Int("id") > 2 || row["type"] == $"{(CarryOverType)row.Int("id")}",
            "saves know hit points and mana by the ids 1 and 2");
        check.EachHas(Perks, Levels, "main_id", "level");
        check.Counts(Levels, "level", "main_id");
        check.Every(Levels, "effect_val", static row => row.Number("effect_val") > 0, "a bought level gives something");
        check.Every(Levels, "effect_val",
            static row => row.Int("main_id") switch { 1 => row.Number("effect_val") == 10, 2 => row.Number("effect_val") == 1, _ => true },
            "saves count 10 hit points and 1 mana for each level");
        foreach (var perk in tables.Of(Perks).Where(static row => row["type"] is nameof(CarryOverType.eMorvane) or nameof(CarryOverType.ePrice)))
        {
            // The small margin forgives rounding: twenty levels of 0.05 may add up to a hair above
            // 1 and still pass, while twenty-one make 1.05 and are a fault.
            double sum = tables.Of(Levels).Where(row => row["main_id"] == perk["id"]).Sum(static row => row.Number("effect_val"));
            if (sum > 1.00001) faults.Add(perk.Place, $"{Levels}: the levels of {perk["type"]} give {sum:0.##} together, and more than 1 makes no sense");
        }

        check.OneEach("user_carry_over", "type", Checks.Members<CarryOverType>().Where(static type => type > CarryOverType.eMp));
        foreach (string table in new[] { "user_property", "user_play_info", "user_active_hero" }) check.Has(table, "nothing makes it later", 1);
        // Counts different pairs, not rows: nine rows with one pair twice make 8, and the gap
        // shows. The table must exist before TopOf is asked, which would throw without it.
        int stones = tables.Of("user_stars").DistinctBy(static row => (row["star_main_type"], row["star_sub_type"])).Count();
        if (tables.ContainsKey("user_stars") && stones != 9)
            faults.Add(tables.TopOf("user_stars"), "user_stars: each of the 3 grades needs a row for each of the 3 kinds, or stones are lost");
    }

    private static bool IsMode(Row row) => row["type"] is nameof(ConquerType.eInfiniteMode) or nameof(ConquerType.eDownthrowMode);
}
