namespace Gorvath;

/// <summary>One level of the arena; its floor is the player's arena level.</summary>
[DBTableAttr("arena_templete")]
public sealed class ArenaAttribute : SceneBaseAttribute<ArenaAttribute>
{
    /// <summary>Coins for whoever wins his first fight. Later prizes are things.</summary>
    public const int FirstPrize = 400;

    [DBFieldAttr("name")] public string name = "arena";
    [DBFieldAttr("name_en")] public string nameEn = "arena";
    [DBFieldAttr("deposit")] public int deposit;
    [DBFieldAttr("max_common_monster")] public int maxCommonMonster;
    [DBFieldAttr("max_elite_monster")] public int maxEliteMonster;

    public List<MonsterAttrClone>? monsterList;

    public static ArenaAttribute? GetArenaAttrByLvl(int curLvl)
    {
        var row = GetWhere("floor_index", curLvl)?[0];
        if (row != null) row.monsterList = ArenaMonsterGroupAttribute.GetMonsterListByArenaId(row.id);
        return row;
    }
}
