namespace Gorvath;

/// <summary>A boss; the floor does not scale it.</summary>
[DBTableAttr("monster_boss_templete")]
public sealed class BossMonsterAttrClone : BaseAttrClone<BossMonsterAttrClone>
{
    [DBFieldAttr("level")] public new int level = 1;
    [DBFieldAttr("hp")] public int hp;
    [DBFieldAttr("damage")] public int damage;
    [DBFieldAttr("type")] public MonsterType monsterType;
    [DBFieldAttr("give_exp")] public float giveExp;
    [DBFieldAttr("tc_id")] public int tcId;
    [DBFieldAttr("wave")] public string wave = "";
    [DBFieldAttr("armor")] public float armor;
    [DBFieldAttr("resist_rate")] public float resistRate;
    [DBFieldAttr("range_mode")] public AttackRange rangeMode;
    [DBFieldAttr("attack_mode")] public AttackMode attackMode;
    [DBFieldAttr("magic_type")] public MagicType magicType;
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode = SceneMode.eNormal;

    public MonsterLevelType monsterLvlType = MonsterLevelType.eBoss;
    public float giveExpMulti;
    public int minFloor = 1;
    public int maxFloor = 1;
    public int appearNums;
    public int tokenCoins;
    public List<SkillBaseAttribute> passiveSkillList = [];
    public List<MonsterAffixAttribute> affixList = [];

    public static BossMonsterAttrClone? GetMonsterById(int id) => Prepare(GetWhere("id", id))?[0];

    public static List<BossMonsterAttrClone>? GetMonsterListByFloor(int index) => Prepare(GetDataFromDb(
        [new TripleItem("min_floor", "<=", $"{index}"), new TripleItem("max_floor", ">=", $"{index}"), new TripleItem("scene_mode", "=", $"{GameData.sceneMode}")]));

    public static List<BossMonsterAttrClone>? GetMonsterListByBossType(MonsterType type) => Prepare(GetDataFromDb(
        [new TripleItem("type", "=", $"{type}"), new TripleItem("scene_mode", "=", $"{GameData.sceneMode}")]));

    public static List<BossMonsterAttrClone>? GetAllMonsterList() => Prepare(GetAllDataFromDb());

    public void SetLanguage()
    {
        actorName = Translate(actorName);
        actorDetail = Translate(actorDetail);
    }

    public void SetExp()
    {
        if (monsterLvlType != MonsterLevelType.eBoss) giveExpMulti = giveExp;
    }

    public void InitAttr() => affixList.AddRange(MonsterAffixBindTemplete.GetAffixList(id, monsterLvlType));

    /// <summary>Makes a boss of the row; what its block of stats holds already stays.</summary>
    public void SetToMonster(Monster monster)
    {
        var row = CommonUtils.CopyFields(new MonsterAttrClone(), this);
        row.baseAttr = baseAttr;
        row.SetToMonster(monster);
    }

    private static List<BossMonsterAttrClone>? Prepare(List<BossMonsterAttrClone>? rows)
    {
        foreach (var row in rows ?? [])
        {
            row.SetExp();
            row.SetLanguage();
            row.InitAttr();
        }
        return rows;
    }
}
