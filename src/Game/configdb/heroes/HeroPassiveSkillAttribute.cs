/*
 * Joins a hero's passive skill binding to the skill's template, so that one row carries both, and
 * hands out the first match with its name and detail translated.
 */
namespace Gorvath;

/// <summary>The passive skill of a hero; its values come from the skill's own table.</summary>
[DBTableAttr("hero_passive_skill")]
public sealed class HeroPassiveSkillAttribute : PassiveSkillAttributeBase<HeroPassiveSkillAttribute>
{
    private const string Join = "SELECT * FROM hero_passive_skill INNER JOIN passive_skill_templete ON hero_passive_skill.skill_id = passive_skill_templete.id";

    public static HeroPassiveSkillAttribute? GetByHeroId(int id) => First($"{Join} WHERE hero_id = {id}");

    /// <summary>
    /// The table name is needed because both joined tables have an id column.
    /// </summary>
    public static HeroPassiveSkillAttribute? GetById(int id) => First($"{Join} WHERE hero_passive_skill.id = {id}");

    /// <summary>
    /// Runs a query for each hero and leaves out heroes without a passive skill.
    /// </summary>
    public static List<HeroPassiveSkillAttribute> GetAllHeroPassiveSkill() =>
        [.. (HeroAttrClone.GetAllDataFromDb() ?? []).Select(static hero => GetByHeroId(hero.id)).OfType<HeroPassiveSkillAttribute>()];

    private static HeroPassiveSkillAttribute? First(string query)
    {
        if (ExecuteQuery(query) is not { } rows) return null;
        rows[0].name = Translate(rows[0].name);
        rows[0].detail = Translate(rows[0].detail);
        return rows[0];
    }
}
