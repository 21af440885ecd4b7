/*
 * Compares the tables of what stands on a floor with the enums, with each other and with the
 * floors, and adds what it finds to the shared faults. Types come first, then the ranges and links
 * of each family of tables. The characters come last, because the method returns early when their
 * table is missing.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>What stands on cells: traps, devices, terrain, characters, and the labels of everything.</summary>
internal static class CellRules
{
    private const int LastFloor = 25;

    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        var check = new Checks(tables, faults);
        check.OneEach<TrapType>("trap_templete", "type");
        // Both sides must agree: a venom trap with another id fails, and so does another trap with
        // the id 4.
        check.Every("trap_templete", "type", static trap => trap["type"] == nameof(TrapType.eVenomTrap) == (trap.Int("id") == 4),
            "the venom trap has the id 4, by which its poison is known");
        check.OneEach<TerrainType>("terrain_templete", "type");
        check.OneEach<AuxiliaryType>("auxiliary_templete", "type");
        check.OneEach<NpcType>("npc_templete", "type");
        check.OneEach<SpecialSceneType>("special_scene_templete", "type");
        check.OneEach("localization", "type", Checks.Members<LocalizationType>().Append(LocalizationType.eUnknow));
        check.NoOverlap("sub_scene_templete");
        check.EachHas("sub_scene_templete", "sub_scene_group_templete", "main_id", "level behind the gate");
        foreach (string family in TableQueries.Families)
        {
            check.NoOverlap("interactive_templete" + family);
            check.NoOverlap("special_scene_distribution_templete" + family);
            check.EachHas("special_scene_distribution_templete" + family, "special_scene_group_templete" + family, "main_id", "kind of level");
        }
        if (!tables.TryGetValue("npc_distribution_templete", out var characters)) return;
        // A gap and an overlap both fail: the count of covering rows must be 1, not 0 or 2.
        foreach (int floor in Enumerable.Range(1, LastFloor).Where(floor => characters.Rows.Count(row => row.Covers(floor, "min_floor", "max_floor")) != 1))
            faults.Add(characters.Top, $"npc_distribution_templete: floor {floor} needs exactly one row that covers it");
        check.EachHas("npc_distribution_templete", "npc_group_templete", "main_id", "character");
    }
}
