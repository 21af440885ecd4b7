/*
 * Checks heroes, skills and experience levels, and adds a fault for each rule that the rows break.
 * Check itself handles the rules that look at single rows or at one row per type; CheckFirstSkills
 * joins heroes to skills through hero_skill, and CheckLevels compares each level with the one
 * before. The order of rows matters in hero_skill, hero_passive_skill and hero_level, so sorting
 * one of them anew can change the result.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>Heroes, their levels and their skills.</summary>
internal static class HeroRules
{
    private const int MostMana = 25;

    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        var check = new Checks(tables, faults);
        check.OneEach<HeroType>("hero_templete", "type");
        check.OneEach<HeroType>("hero_templete_plus", "hero_type");
        // A number without a member in HeroType turns into its digits, which match no name, so
        // such an id fails too.
        check.Every("hero_templete", "type", static hero => hero["type"] == $"{(HeroType)hero.Int("id")}",
            "saves know a hero by the number of his type: it is his id");
        check.Every("hero_templete", "hp", static hero => hero.Int("hp") is > 0 and <= 999, "hit points lie between 1 and 999");
        check.Every("hero_templete", "magic", static hero => hero.Int("magic") is >= 0 and <= MostMana, "nobody has more than 25 mana");
        check.Every("hero_templete", "hit_rate", static hero => hero.Number("hit_rate") > 0, "a hero must be able to hit");
        check.Every("hero_templete", "critical_factor", static hero => hero.Number("critical_factor") > 1, "a critical blow is a stronger one: above 1");
        // Both sides are compared as truths: is_unlock 1 with unlock_level 3 fails, and so does
        // is_unlock 0 with unlock_level 1.
        check.Every("hero_templete", "is_unlock", static hero => hero.Int("is_unlock") == 1 == (hero.Int("unlock_level") == 1),
            "those with unlock_level 1 are there from the start, and only they");
        check.Every("hero_templete", "is_unlock", static hero => hero.Int("id") != (int)HeroType.eSoldier || hero.Int("is_unlock") == 1,
            "the hero of the tutorial is there from the start");
        // The > binds tighter than the ==, so a price of 100 on a hero who isn't for sale fails,
        // as does a price of 0 on one who is.
        check.Every("hero_templete", "buy_price", static hero => hero.Int("buy_to_unlock") == 1 == hero.Int("buy_price") > 0,
            "those who are for sale have a price, and only they");

        check.OneEach<SkillType>("skill_templete", "type");
        check.OneEach<PassiveSkillType>("passive_skill_templete", "type");
        check.Every("skill_templete", "mp_cost", static skill => skill.Int("mp_cost") is > 0 and <= MostMana, "nobody has more than 25 mana");
        check.EachHas("hero_templete", "hero_skill", "hero_id", "skill");
        // Find gives the first row of the same hero, so of three rows for one hero the second and
        // third are faults.
        check.Every("hero_passive_skill", "hero_id", row => tables.Of("hero_passive_skill").Find(first => first["hero_id"] == row["hero_id"]) == row,
            "only the first passive skill of a hero counts");
        // CheckFirstSkills indexes skill_templete directly, which would throw if the table were
        // absent.
        if (tables.ContainsKey("skill_templete")) CheckFirstSkills(tables, faults);
        CheckLevels(tables.Of("hero_level"), faults);
    }

    /// <summary>A first skill that asks for more than the hero brings leaves his bar empty.</summary>
    private static void CheckFirstSkills(Dictionary<string, Table> tables, Faults faults)
    {
        foreach (var hero in tables.Of("hero_templete"))
        {
            // The first row in table order is the skill he starts with. A hero without one is
            // passed over, since EachHas has already asked for it.
            if (tables.Of("hero_skill").Find(row => row["hero_id"] == hero["id"]) is not { } first) continue;
            if (tables["skill_templete"].Find(first["skill_id"]) is not { } skill) continue;
            foreach (string stat in new[] { "strength", "dex", "intelligence", "stamina" }.Where(stat => skill.Int("req_" + stat) > hero.Int(stat)))
                faults.Add(first.Place,
                    $"hero_skill, id {first["id"]}: the first skill of {hero["type"]} asks for {skill["req_" + stat]} {stat}, and he has {hero[stat]}");
            if (skill["is_default"] != "1")
                faults.Add(skill.Place, $"skill_templete, id {skill["id"]}, is_default: {hero["type"]} starts with it, so it must be 1");
        }
    }

    /// <summary>
    /// The first row must be level 1 and begin at 0. If it ends at 100, the next must be level 2,
    /// begin at 100 and end above 100.
    /// </summary>
    private static void CheckLevels(List<Row> levels, Faults faults)
    {
        const int needed = 12; // of the ordinary dungeon; the bar of a level without a row can't be drawn
        for (int i = 0; i < levels.Count; i++)
        {
            int begin = i == 0 ? 0 : levels[i - 1].Int("max_exp");
            if (levels[i].Int("level") != i + 1 || levels[i].Int("min_exp") != begin || levels[i].Int("max_exp") <= levels[i].Int("min_exp"))
                faults.Add(levels[i].Place,
                    $"hero_level, id {levels[i]["id"]}: levels count from 1, and each begins at the experience where the one before ends, from 0 on");
        }
        // The number of rows is compared, not the last level. An empty list is let through, as
        // levels[^1] would throw on it.
        if (levels.Count is > 0 and < needed) faults.Add(levels[^1].Place, $"hero_level: heroes reach level {needed}, and rows end at {levels.Count}");
    }
}
