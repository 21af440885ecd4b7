/*
 * Reads traders from npc_templete, one by kind or all as a map, and swaps text keys for translated
 * texts before a row is handed out.
 */
namespace Gorvath;

/// <summary>Somebody who trades on a floor.</summary>
[DBTableAttr("npc_templete")]
public sealed class NpcAttribute : DbObjectBase<NpcAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public NpcType type;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("appear_rate")] public float appearRate;
    [DBFieldAttr("prefab_name")] public string prefabName = "";

    /// <summary>Floors between two visits.</summary>
    [DBFieldAttr("interval_min")] public int intervalMin;

    /// <summary>
    /// Takes the first match. A null result stays null, while an empty list would throw at [0].
    /// </summary>
    public static NpcAttribute? GetByType(NpcType type) => GetWhere("type", type)?[0].Translated();

    /// <summary>
    /// Needs one row per type, because ToDictionary throws on a second.
    /// </summary>
    public static Dictionary<NpcType, NpcAttribute> GetNpcMap() =>
        (GetAllDataFromDb() ?? []).ToDictionary(static row => row.type, static row => row.Translated());

    private NpcAttribute Translated()
    {
        name = Translate(name);
        detail = TranslateIfAny(detail);
        return this;
    }
}
