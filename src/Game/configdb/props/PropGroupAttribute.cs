/*
 * Finds a prop's drop and sale flags for the present difficulty, which PropAttribute.InitGroup
 * copies.
 */
namespace Gorvath;

/// <summary>Whether a prop drops and is sold at one difficulty.</summary>
[DBTableAttr("pr_group_templete")]
public sealed class PropGroupAttribute : DbObjectBase<PropGroupAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("can_drop")] public bool canDrop = true;
    [DBFieldAttr("can_sell")] public bool canSell = true;
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode;

    /// <summary>
    /// Null when no row fits; InitGroup then allows both.
    /// </summary>
    public static PropGroupAttribute? GetByMainId(int mainId) =>
        GetDataFromDb([Where.Is("main_id", mainId), Where.Difficulty])?[0];
}
