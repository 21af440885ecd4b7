namespace Gorvath;

/// <summary>What a god does to a hero who chose it before the descent.</summary>
[DBTableAttr("god_debuff_out_templete")]
public sealed class GodDebuffOutAttribute : DbObjectBase<GodDebuffOutAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("god_id")] public int godId;
    [DBFieldAttr("type")] public GodDebuffType type;
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("effect_val")] public float effectVal;

    public static List<GodDebuffOutAttribute>? GetByGodId(int godId)
    {
        var rows = GetWhere("god_id", godId);
        rows?.ForEach(static row => row.detail = TranslateIfAny(row.detail));
        return rows;
    }
}
