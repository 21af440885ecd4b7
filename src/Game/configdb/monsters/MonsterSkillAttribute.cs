/*
 * Turns the skill rows of one monster kind into MonsterActiveSkillAttribute objects, translating
 * the texts on the way.
 */
namespace Gorvath;

/// <summary>What a kind of monster casts, from some floor on.</summary>
[DBTableAttr("monster_skill_templete")]
public sealed class MonsterSkillAttribute : DbObjectBase<MonsterSkillAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("monster_id")] public int monsterId;
    [DBFieldAttr("type")] public MonsterActiveSkillType type;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("trigger_rate")] public float triggerRate;
    [DBFieldAttr("max_count")] public int maxCount;
    [DBFieldAttr("round")] public int round;
    [DBFieldAttr("effect_val")] public float effectVal;
    [DBFieldAttr("min_floor")] public int minFloor;

    /// <summary>
    /// The query runs at the call, but Select is lazy, so ToSkill runs anew on each enumeration and
    /// yields new objects. Make a list first if changes to a skill must last.
    /// </summary>
    public static IEnumerable<MonsterActiveSkillAttribute> GetSkillList(int monsterId) =>
        (GetWhere("monster_id", monsterId) ?? []).Select(static row => row.ToSkill());

    /// <summary>
    /// The floor limit is only passed on in minFloor; nothing here filters by it.
    /// </summary>
    private MonsterActiveSkillAttribute ToSkill() => new()
    {
        id = id, skillType = type, skillName = Translate(name), skillDetail = Translate(detail),
        triggerRate = triggerRate, maxCount = maxCount, round = round, val = effectVal, minFloor = minFloor,
    };
}
