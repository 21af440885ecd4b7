/*
 * Lists the affixes bound to a monster id at one rank. Each affix_id is looked up in
 * GameData.monsterAffixMap, so MonsterDatabase.GetMonsterAffixMap must have run; an id missing
 * from the map throws.
 */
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
        var rows = GetDataFromDb([Where.Is("monster_id", monsterId), Where.Is("level_type", lvlType)]);
        // Each monster gets its own copies, so a change to one affix does not reach the shared
        // map.
        return [.. (rows ?? []).Select(static row => row.Affix().DeepClone<MonsterAffixAttribute>())];
    }

    private MonsterAffixAttribute Affix() =>
        GameData.monsterAffixMap!.TryGetValue(affixId, out var affix) ? affix
        : throw new DbException($"table {GetTableName()}, id {id}: column \"affix_id\" holds {affixId}, which is no affix");
}
