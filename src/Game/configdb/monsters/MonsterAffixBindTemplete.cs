namespace Gorvath;

/// <summary>Gives an affix to a kind of monster, for one rank.</summary>
[DBTableAttr("monster_affix")]
public sealed class MonsterAffixBindTemplete : DbObjectBase<MonsterAffixBindTemplete>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("monster_id")] public int monsterId;
    [DBFieldAttr("affix_id")] public int affixId;
    [DBFieldAttr("level_type")] public MonsterLevelType levelType;

    public static List<MonsterAffixAttribute> GetAffixList(int monsterId, MonsterLevelType lvlType)
    {
        var rows = GetDataFromDb([new TripleItem("monster_id", "=", $"{monsterId}"), new TripleItem("level_type", "=", $"{lvlType}")]);
        return [.. (rows ?? []).Select(static row => GameData.monsterAffixMap![row.affixId].DeepClone<MonsterAffixAttribute>())];
    }
}
