namespace Gorvath;

/// <summary>A kind of monster. The cached rows are shared: whoever makes a monster takes a copy by <see cref="GetMonsterById"/>.</summary>
[DBTableAttr("monster_templete")]
public sealed partial class MonsterAttrClone : MonsterAttrBase<MonsterAttrClone>
{
    private const int LastTunedFloor = 100;
    private const int DeepFloorBonus = 2;

    [DBFieldAttr("hp")] public float hp;
    [DBFieldAttr("damage")] public float damage;
    [DBFieldAttr("remote_physic_attack_type")] public MonsterRemotePhysicAttackDisplayType remoteAttackDisplayType;

    public int tcId;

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

    /// <summary>Without a row for the difficulty the monster keeps its own stats.</summary>
    public override void InitGroup()
    {
        ownStats ??= CommonUtils.CopyFields(new MonsterGroupAttrClone(), this);
        var stats = MonsterGroupAttrClone.GetByMainId(id) ?? ownStats;
        (hp, damage, armor) = (stats.hp, stats.damage, stats.armor);
        (hitRate, dodgeRate, blkRate, criticalRate, resistRate) = (stats.hitRate, stats.dodgeRate, stats.blkRate, stats.criticalRate, stats.resistRate);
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
}
