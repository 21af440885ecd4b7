namespace Gorvath;

/// <summary>How a state is shown to the player.</summary>
[DBTableAttr("buff_templete")]
public sealed class BuffInfoAttribute : DbObjectBase<BuffInfoAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public ActorBuffState type;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("sprite_name")] public string spriteName = "";
    [DBFieldAttr("show_count")] public bool showCount;

    public static Dictionary<ActorBuffState, BuffInfoAttribute> GetInfoList()
    {
        var map = new Dictionary<ActorBuffState, BuffInfoAttribute>();
        foreach (var row in GetAllDataFromDb() ?? [])
        {
            row.name = Translate(row.name);
            row.detail = Translate(row.detail);
            map[row.type] = row;
        }
        return map;
    }

    public static BuffInfoAttribute? GetInfoByType(ActorBuffState type) => GameData.buffAttrInfos?.GetValueOrDefault(type);
}
