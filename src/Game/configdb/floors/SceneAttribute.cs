/*
 * Carries the settings of one floor as plain data. It is the row of the normal table and also the
 * base that the downthrow and infinite rows bind to their own tables, so a column added here is
 * expected in those tables too.
 */
namespace Gorvath;

/// <summary>A floor at one difficulty: the board and the chances of what lies on it.</summary>
[DBTableAttr("scene_level")]
public class SceneAttribute : Clonable
{
    [DBFieldAttr("id")] public int id;
    /// <summary>
    /// SceneRows filters on this column by its literal name.
    /// </summary>
    [DBFieldAttr("floor_index")] public int floor;
    [DBFieldAttr("elite_monster_rate")] public float eliteMonsterRate;
    [DBFieldAttr("max_elite_monster")] public int maxEliteMonster;
    [DBFieldAttr("remote_monster_rate")] public float remoteMonsterRate;
    [DBFieldAttr("max_remote_monster")] public int maxRemoteMonster;
    /// <summary>
    /// Starts as eDefault until a loaded value replaces it.
    /// </summary>
    [DBFieldAttr("matrix_type")] public SceneGridsType gridsType = SceneGridsType.eDefault;
    [DBFieldAttr("key_prob")] public float keyProb;

    // For each free cell.
    [DBFieldAttr("blood_vial_prob")] public float bloodVialProb;
    [DBFieldAttr("trap_prob")] public float trapProb;
    [DBFieldAttr("terrain_prob")] public float terrainProb;
    [DBFieldAttr("auxiliary_prob")] public float auxiliaryProb;

    [DBFieldAttr("god_prob")] public float godProb;
    [DBFieldAttr("tattoo_prob")] public float tattooProb;
    [DBFieldAttr("mana_drop_prob")] public float manaDropProb;
    [DBFieldAttr("prop_max")] public int propMax;
    /// <summary>
    /// Together with the floor it selects the row in SceneRows.
    /// </summary>
    [DBFieldAttr("mode")] public SceneMode mode;
}
