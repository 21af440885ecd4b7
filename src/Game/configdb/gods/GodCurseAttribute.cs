/*
 * Reads the curses of one god: GetByGodId fetches the rows by god_id from the table that the
 * derived class names, translates their details in place and passes on a null result.
 */
namespace Gorvath;

/// <summary>What a god does to a hero who deserves it.</summary>
public abstract class GodCurseAttribute<T> : DbObjectBase<T> where T : GodCurseAttribute<T>, new()
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("god_id")] public int godId;
    [DBFieldAttr("type")] public GodDebuffType type;
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("effect_val")] public float effectVal;

    public static List<T>? GetByGodId(int godId)
    {
        var rows = GetWhere("god_id", godId);
        rows?.ForEach(static row => row.detail = TranslateIfAny(row.detail));
        return rows;
    }
}
