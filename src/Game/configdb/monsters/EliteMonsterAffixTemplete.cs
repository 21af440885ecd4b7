/*
 * Turns elite affix templates into MonsterAffixAttribute objects, by id, all at once or drawn at
 * random by the database. These paths end in MakeAffixAttribute, which translates the row's texts
 * before Set2AffixAttr copies its fields.
 */
namespace Gorvath;

[DBTableAttr("monster_elite_affix_templete")]
public sealed class EliteMonsterAffixTemplete : DbObjectBase<EliteMonsterAffixTemplete>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("level")] public int level;
    [DBFieldAttr("name")] public string affixName = "";
    [DBFieldAttr("detail")] public string affixDetail = "";
    [DBFieldAttr("type")] public MonsterAffixType type;
    [DBFieldAttr("effect_val")] public float effectVal;

    public static MonsterAffixAttribute MakeAffixAttribute(EliteMonsterAffixTemplete attr)
    {
        attr.affixName = Translate(attr.affixName);
        attr.affixDetail = Translate(attr.affixDetail);
        // The table has one value, so both ends of the range get it: 0.3 gives 0.3 to 0.3.
        var affix = new MonsterAffixAttribute { minVal = attr.effectVal, maxVal = attr.effectVal };
        attr.Set2AffixAttr(affix);
        return affix;
    }

    public static MonsterAffixAttribute GetAffixById(int id) =>
        MakeAffixAttribute(GetDataById(id) ?? throw new DbException($"table {GetTableName()}: there is no affix {id}"));

    public static List<MonsterAffixAttribute> GetAllAffixList() => [.. (GetAllDataFromDb() ?? []).Select(MakeAffixAttribute)];

    /// <summary>
    /// Shuffled rows under a limit cannot repeat, and a count above the table's size gives the
    /// whole table.
    /// </summary>
    public static List<MonsterAffixAttribute> GetRandomAffixList(int count) =>
        [.. (ExecuteQuery($"SELECT * FROM {GetTableName()} ORDER BY RANDOM() LIMIT {count}") ?? []).Select(MakeAffixAttribute)];

    public void Set2AffixAttr(MonsterAffixAttribute affix) => CommonUtils.CopyFields(affix, this);
}
