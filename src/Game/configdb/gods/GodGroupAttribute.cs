/*
 * Finds the temple's floor range for a main id: GetByMainId joins that id with the difficulty
 * filter, takes the first row and returns null when the query gives null.
 */
namespace Gorvath;

/// <summary>The floors on which a god's temple may stand, for one difficulty.</summary>
[DBTableAttr("god_group_templete")]
public sealed class GodGroupAttribute : DbObjectBase<GodGroupAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("floor_min")] public int floorMin;
    [DBFieldAttr("floor_max")] public int floorMax;
    [DBFieldAttr("is_enabled")] public bool isEnabled;
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode;

    public static GodGroupAttribute? GetByMainId(int mainId) =>
        GetDataFromDb([Where.Is("main_id", mainId), Where.Difficulty])?[0];
}
