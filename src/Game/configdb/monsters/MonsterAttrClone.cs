namespace Gorvath;

/// <summary>A kind of monster. The cached rows are shared: whoever makes a monster takes a copy by <see cref="GetMonsterById"/>.</summary>
[DBTableAttr("monster_templete")]
public sealed partial class MonsterAttrClone : BaseAttrClone<MonsterAttrClone>
{
    private const int LastTunedFloor = 100;
    private const int DeepFloorBonus = 2;

    [DBFieldAttr("hp")] public float hp;
    [DBFieldAttr("damage")] public float damage;
    [DBFieldAttr("type")] public MonsterType monsterType;
    [DBFieldAttr("give_exp")] public float giveExp;
    [DBFieldAttr("wave")] public string wave = "";
    [DBFieldAttr("armor")] public float armor;
    [DBFieldAttr("resist_rate")] public float resistRate;
    [DBFieldAttr("range_mode")] public AttackRange rangeMode;
    [DBFieldAttr("attack_mode")] public AttackMode attackMode;
    [DBFieldAttr("magic_type")] public MagicType magicType;
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode = SceneMode.eNormal;
    [DBFieldAttr("remote_physic_attack_type")] public MonsterRemotePhysicAttackDisplayType remoteAttackDisplayType;

    public MonsterLevelType monsterLvlType = MonsterLevelType.eNormal;
    public float giveExpMulti;
    public int minFloor = 1;
    public int maxFloor = 1;
    public int appearNums;
    public int tokenCoins;
    public int tcId;
    public List<SkillBaseAttribute> passiveSkillList = [];
    public List<MonsterAffixAttribute> affixList = [];

    private MonsterGroupAttrClone? ownStats;

    public static Dictionary<int, MonsterAttrClone> GetMonsterMap() =>
        (GetAllMonsterList() ?? []).ToDictionary(static row => row.id);

    /// <summary>A copy for the present difficulty, scaled to the floor when asked.</summary>
    public static MonsterAttrClone GetMonsterById(int id, bool isCorrect)
    {
        if (!GameData.monsterBaseMap!.TryGetValue(id, out var cached)) throw new DbException($"table {GetTableName()}: there is no monster {id}");
        var monster = cached.DeepClone<MonsterAttrClone>();
        monster.InitGroup();
        monster.SetExp();
        if (isCorrect) monster.CorrectMonsterAttr();
        return monster;
    }

    public static List<MonsterAttrClone>? GetAllMonsterList() => Prepare(GetAllDataFromDb());

    public static List<MonsterAttrClone>? GetAllMonsterListByType(MonsterType type) => Prepare(GetWhere("type", type));

    /// <summary>Takes the stats of the present difficulty; without a row for it, the monster's own.</summary>
    public void InitGroup()
    {
        ownStats ??= CommonUtils.CopyFields(new MonsterGroupAttrClone(), this);
        var stats = MonsterGroupAttrClone.GetByMainId(id) ?? ownStats;
        (hp, damage, armor) = (stats.hp, stats.damage, stats.armor);
        (hitRate, dodgeRate, blkRate, criticalRate, resistRate) = (stats.hitRate, stats.dodgeRate, stats.blkRate, stats.criticalRate, stats.resistRate);
    }

    public void InitAttr() => affixList.AddRange(MonsterAffixBindTemplete.GetAffixList(id, monsterLvlType));

    public void SetLanguage()
    {
        actorName = Translate(actorName);
        actorDetail = TranslateIfAny(actorDetail);
    }

    public void SetExp()
    {
        if (monsterLvlType != MonsterLevelType.eBoss) giveExpMulti = giveExp;
    }

    /// <summary>Scales the stats to the floor; below floor 100 they grow on by steps.</summary>
    public void CorrectMonsterAttr()
    {
        var floor = GameData.sceneMonsterAttr!;
        hp *= floor.hp;
        damage *= floor.damage;
        armor *= floor.armor;
        int deeper = GameData.GetCurrentLevel() - LastTunedFloor;
        if (deeper >= 1)
        {
            hp += DeepFloorBonus * deeper;
            damage += DeepFloorBonus * deeper;
        }
        if (damage <= 0) damage = 1;
    }

    private static List<MonsterAttrClone>? Prepare(List<MonsterAttrClone>? rows)
    {
        foreach (var row in rows ?? [])
        {
            row.InitGroup();
            row.SetExp();
            row.InitAttr();
            row.SetLanguage();
        }
        return rows;
    }
}
