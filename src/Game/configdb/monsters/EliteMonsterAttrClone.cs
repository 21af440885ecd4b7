/*
 * Builds named elites out of ordinary monsters. InitEliteMonster takes a copy of the base monster,
 * then overwrites its appearNums, floors, treasure class, name and rank. GameData.monsterBaseMap
 * has to be loaded first, because the copy comes from there.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>An elite with a name of its own, made from a kind of monster.</summary>
[DBTableAttr("monster_elite_templete")]
public sealed class EliteMonsterAttrClone : DbObjectBase<EliteMonsterAttrClone>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("name")] public string actorName = "";
    [DBFieldAttr("appear_nums")] public int appearNums;
    [DBFieldAttr("base_id")] public int baseId;
    [DBFieldAttr("min_floor")] public int minFoor;
    [DBFieldAttr("max_floor")] public int maxFloor;
    [DBFieldAttr("tc_id")] public int tcId;

    /// <summary>As a base it is neither scaled to the floor nor translated.</summary>
    public static MonsterAttrClone InitEliteMonster(EliteMonsterAttrClone attr, bool isBase)
    {
        Log.Info("Init Elite monster");
        // The copy keeps the id of the base monster, not that of the elite row, and the changes
        // below do not reach the cached monster. An unknown base_id throws here.
        var monster = MonsterAttrClone.GetMonsterById(attr.baseId, !isBase);
        monster.appearNums = attr.appearNums;
        monster.minFloor = attr.minFoor;
        monster.maxFloor = attr.maxFloor;
        monster.tcId = attr.tcId;
        monster.actorName = isBase ? attr.actorName : Translate(attr.actorName);
        monster.monsterLvlType = MonsterLevelType.eElite;
        return monster;
    }

    public static List<MonsterAttrClone> GetEliteMonsterList(bool isBase) =>
        [.. (GetAllDataFromDb() ?? []).Select(row => InitEliteMonster(row, isBase))];

    public static List<MonsterAttrClone> GetEliteMonsterListByFloor(int index) =>
        [.. (GetDataFromDb(Where.Floor(index)) ?? []).Select(static row => InitEliteMonster(row, false))];
}
