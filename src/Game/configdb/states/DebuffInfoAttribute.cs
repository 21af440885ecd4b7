namespace Gorvath;

/// <summary>How a state is shown to the player.</summary>
[DBTableAttr("debuff_templete")]
public sealed class DebuffInfoAttribute : DbObjectBase<DebuffInfoAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public ActorDebuffState type;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("sprite_name")] public string spriteName = "";
    [DBFieldAttr("show_count")] public bool showCount;

    public static Dictionary<ActorDebuffState, DebuffInfoAttribute> GetInfoList()
    {
        var map = new Dictionary<ActorDebuffState, DebuffInfoAttribute>();
        foreach (var row in GetAllDataFromDb() ?? [])
        {
            row.name = Translate(row.name);
            row.detail = Translate(row.detail);
            map[row.type] = row;
        }
        return map;
    }

    public static DebuffInfoAttribute? GetInfoByType(ActorDebuffState type) => GameData.debuffAttrInfos?.GetValueOrDefault(type);
}
