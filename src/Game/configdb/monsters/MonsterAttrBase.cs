/*
 * Prepares monster and boss rows after a query. Prepare runs four steps on each row in place:
 * stats for the difficulty, experience, affixes and skills, then translation. The rank in
 * monsterLvlType decides what a row gets, so it has to be set before Prepare; BossMonsterAttrClone
 * does so in its constructor. The affix step needs GameData.monsterAffixMap as soon as a monster
 * has a bound affix.
 */
namespace Gorvath;

/// <summary>What monsters and bosses share.</summary>
public abstract class MonsterAttrBase<T> : BaseAttrClone<T> where T : MonsterAttrBase<T>, new()
{
    [DBFieldAttr("type")] public MonsterType monsterType;
    [DBFieldAttr("give_exp")] public float giveExp;
    [DBFieldAttr("wave")] public string wave = "";
    [DBFieldAttr("armor")] public float armor;
    [DBFieldAttr("resist_rate")] public float resistRate;
    [DBFieldAttr("range_mode")] public AttackRange rangeMode;
    [DBFieldAttr("attack_mode")] public AttackMode attackMode;
    [DBFieldAttr("magic_type")] public MagicType magicType;
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode = SceneMode.eNormal;

    public MonsterLevelType monsterLvlType = MonsterLevelType.eNormal;
    public float giveExpMulti;
    public int minFloor = 1;
    public int maxFloor = 1;
    public int appearNums;
    public int tokenCoins;
    public List<SkillBaseAttribute> passiveSkillList = [];
    public List<MonsterAffixAttribute> affixList = [];

    /// <summary>
    /// Appends to the lists, so a second call on one row would double its affixes and skills.
    /// </summary>
    public void InitAttr()
    {
        affixList.AddRange(MonsterAffixBindTemplete.GetAffixList(id, monsterLvlType));
        if (monsterLvlType != MonsterLevelType.eBoss) skillList.AddRange(MonsterSkillAttribute.GetSkillList(id)); // bosses have ids of their own
    }

    public void SetLanguage()
    {
        actorName = Translate(actorName);
        actorDetail = TranslateIfAny(actorDetail);
    }

    public void SetExp()
    {
        // A boss keeps giveExpMulti as it was, 0 on a fresh row.
        if (monsterLvlType != MonsterLevelType.eBoss) giveExpMulti = giveExp;
    }

    /// <summary>Takes the stats of the present difficulty. A boss has a row for each.</summary>
    public virtual void InitGroup() { }

    protected static List<T>? Prepare(List<T>? rows)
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
