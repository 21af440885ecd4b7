/*
 * Finds the range covering a floor, then attaches the side level types that SubSceneGroupAttribute
 * lists for its id.
 */
namespace Gorvath;

/// <summary>Which side levels a range of floors offers.</summary>
[DBTableAttr("sub_scene_templete")]
public sealed class SubSceneAttribute : DbObjectBase<SubSceneAttribute>
{
    private const int LastFloorOfOtherModes = 20;

    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("min_floor")] public int minFloor;
    [DBFieldAttr("max_floor")] public int maxFloor;
    [DBFieldAttr("main_type")] public SubSceneType mainType;
    [DBFieldAttr("main_rate")] public float mainRate;

    /// <summary>
    /// Not a column; stays null when the group lookup finds nothing.
    /// </summary>
    public List<SubSceneType>? subTypeList;

    public static SubSceneAttribute? GetTypeListByFloor(int index)
    {
        // Outside normal runs floor 35 is looked up as 20, so deeper floors share that range.
        if (GameData.gameMode != GameMode.eNormal) index = Math.Min(index, LastFloorOfOtherModes);
        var row = GetDataFromDb(Where.Floor(index))?[0];
        if (row != null) row.subTypeList = SubSceneGroupAttribute.GetTypeListByMainId(row.id);
        return row;
    }
}
