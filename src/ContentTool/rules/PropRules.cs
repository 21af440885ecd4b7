/*
 * Holds the prop tables to what the use and sale of a prop need. All rules go through one Checks
 * object, and those on single rows judge one column each.
 */
namespace Gorvath.ContentTool.Rules;

internal static class PropRules
{
    /// <summary>The props whose effect_val counts.</summary>
    private static readonly int[] Valued = [3, 6, 7, 8, 9, 14, 16, 18, 26, 28, 29];

    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        var check = new Checks(tables, faults);
        check.OneEach<PropType>("pr_templete", "type");
        check.EachHas("pr_templete", "pr_group_templete", "main_id", "row");
        // An id without a member turns into its bare digits, which no member's name can equal.
        // This rule also lets Valued below speak of kinds by their ids.
        check.Every("pr_templete", "type", static prop => prop["type"] == $"{(PropType)prop.Int("id")}", "the id of a prop is the number of its type");
        check.Every("pr_templete", "base_price", static prop => prop.Int("base_price") > 0, "a price of 0 could never rise");
        check.Every("pr_templete", "sound", static prop => prop["sound"] != "", "a silent prop skips what passive skills and blessings add to its use");
        check.Every("pr_templete", "destroy_counter", static prop => prop.Int("destroy_counter") > 0, "0 would last for ever: a prop has at least 1 use");
        // A prop outside Valued passes with any number, 0 included.
        check.Every("pr_templete", "effect_val", static prop => prop.Number("effect_val") > 0 || !Valued.Contains(prop.Int("id")),
            "this kind works by its value, which must be above 0");
    }
}
