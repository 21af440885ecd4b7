/*
 * Turns ordinary affix templates into MonsterAffixAttribute objects; the lookups here go through
 * ToAffix, which translates the texts and then copies the row's fields. GetAffixMap supplies
 * GameData.monsterAffixMap, from which MonsterAffixBindTemplete draws.
 */
namespace Gorvath;

[DBTableAttr("monster_affix_templete")]
public sealed class MonsterAffixTemplete : DbObjectBase<MonsterAffixTemplete>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("name")] public string affixName = "";
    [DBFieldAttr("detail")] public string affixDetail = "";
    [DBFieldAttr("type")] public MonsterAffixType type;
    [DBFieldAttr("effect_val")] public float effectVal;

    /// <summary>
    /// Two affixes with one id would make ToDictionary throw.
    /// </summary>
    public static Dictionary<int, MonsterAffixAttribute> GetAffixMap() => GetAllAffixList().ToDictionary(static affix => affix.id);

    public static List<MonsterAffixAttribute> GetAllAffixList() => [.. (GetAllDataFromDb() ?? []).Select(static row => row.ToAffix())];

    public static MonsterAffixAttribute? GetAffixByType(MonsterAffixType type) => GetWhere("type", type)?[0].ToAffix();

    public void Set2AffixAttr(MonsterAffixAttribute affix) => CommonUtils.CopyFields(affix, this);

    private MonsterAffixAttribute ToAffix()
    {
        affixName = Translate(affixName);
        affixDetail = Translate(affixDetail);
        // Both ends of the range take the single effect_val, so the value has no spread.
        var affix = new MonsterAffixAttribute { minVal = effectVal, maxVal = effectVal };
        Set2AffixAttr(affix);
        return affix;
    }
}
