/*
 * Fetches boss rows by id, floor, type or all at once and sends them through Prepare, which adds
 * affixes and translates texts. The floor and type queries also filter by difficulty; the query by
 * id does not.
 */
namespace Gorvath;

/// <summary>A boss; the floor does not scale it.</summary>
[DBTableAttr("monster_boss_templete")]
public sealed partial class BossMonsterAttrClone : MonsterAttrBase<BossMonsterAttrClone>
{
    [DBFieldAttr("level")] public new int level = 1;
    [DBFieldAttr("hp")] public int hp;
    [DBFieldAttr("damage")] public int damage;
    [DBFieldAttr("tc_id")] public int tcId;

    /// <summary>
    /// Set on construction because Prepare branches on the rank: a boss gets no giveExpMulti and no
    /// monster skills there.
    /// </summary>
    public BossMonsterAttrClone() => monsterLvlType = MonsterLevelType.eBoss;

    public static BossMonsterAttrClone? GetMonsterById(int id) => Prepare(GetWhere("id", id))?[0];

    public static List<BossMonsterAttrClone>? GetMonsterListByFloor(int index) => Prepare(GetDataFromDb([.. Where.Floor(index), Where.Difficulty]));

    public static List<BossMonsterAttrClone>? GetMonsterListByBossType(MonsterType type) => Prepare(GetDataFromDb([Where.Is("type", type), Where.Difficulty]));

    public static List<BossMonsterAttrClone>? GetAllMonsterList() => Prepare(GetAllDataFromDb());
}
