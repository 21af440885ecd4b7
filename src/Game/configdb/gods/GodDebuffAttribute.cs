namespace Gorvath;

/// <summary>What a god does to whoever betrays it.</summary>
[DBTableAttr("god_debuff_templete")]
public sealed class GodDebuffAttribute : DbObjectBase<GodDebuffAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("god_id")] public int godId;
    [DBFieldAttr("type")] public GodDebuffType type;
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("effect_val")] public float effectVal;

    public static List<GodDebuffAttribute>? GetByGodId(int godId)
    {
        var rows = GetWhere("god_id", godId);
        rows?.ForEach(static row => row.detail = Translate(row.detail));
        return rows;
    }
}
