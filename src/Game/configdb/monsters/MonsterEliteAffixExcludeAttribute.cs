/*
 * Gathers the elite affixes that a monster's ordinary affixes rule out, with one table query per
 * ordinary affix.
 */
namespace Gorvath;

/// <summary>A monster with that ordinary affix never gets this elite one.</summary>
[DBTableAttr("monster_elite_affix_exclude_templete")]
public sealed class MonsterEliteAffixExcludeAttribute : DbObjectBase<MonsterEliteAffixExcludeAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("normal_affix_id")] public int normalAffixId;
    [DBFieldAttr("elite_affix_id")] public int eliteAffixId;

    /// <summary>
    /// Despite the method's name, idList holds ordinary affix ids, matched against normal_affix_id.
    /// A null list or ids without rows give an empty list.
    /// </summary>
    public static List<int> GetExcludeListByMonsterId(List<int>? idList)
    {
        var excluded = new List<int>();
        foreach (int id in idList ?? []) CommonUtils.UniqueInsert(excluded, (GetWhere("normal_affix_id", id) ?? []).Select(static row => row.eliteAffixId));
        return excluded;
    }
}
