/*
 * Builds a hero's starting skills: each bound skill_id is looked up in HeroSkillTemplete and
 * turned into a skill, ids without a template drop out, and no bindings give an empty list.
 */
namespace Gorvath;

/// <summary>A skill with which a hero starts.</summary>
[DBTableAttr("hero_skill")]
public sealed class HeroSkillBindTemplete : DbObjectBase<HeroSkillBindTemplete>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("hero_id")] public int heroId;
    [DBFieldAttr("skill_id")] public int skillId;

    public static List<HeroSkillAttribute> GetDefaultSkillList(int heroId) =>
        [.. (GetWhere("hero_id", heroId) ?? []).Select(static row => HeroSkillTemplete.GetDataById(row.skillId))
            .OfType<HeroSkillTemplete>().Select(static row => row.ToSkill())];
}
