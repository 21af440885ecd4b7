/*
 * Looks for empty texts in two steps: first those that heroes name in unlock_detail, where being
 * empty must agree with being for sale, then all others.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>Every text says something, but for one: a hero is for sale when nothing tells how to free him.</summary>
internal static class TextRules
{
    public static void Check(Dictionary<string, Table> tables, Dictionary<string, TextEntry> rows, Dictionary<string, TextEntry> ui, Faults faults)
    {
        var heroes = tables.Of("hero_templete");
        // A fault when just one of the two holds: for sale with a text, or not for sale without
        // one. A key without an entry is passed over.
        foreach (var hero in heroes.Where(hero => rows.TryGetValue(hero["unlock_detail"], out var text) && IsEmpty(text) != (hero["buy_to_unlock"] == "1")))
            faults.Add(hero.Place, $"hero_templete, id {hero["id"]}, unlock_detail: the heroes for sale, and only they, have an empty text there");
        var sales = heroes.Select(static hero => hero["unlock_detail"]).ToHashSet();
        // The set has the keys of all heroes, so none is told twice.
        foreach (var text in rows.Values.Concat(ui.Values).Where(text => IsEmpty(text) && !sales.Contains(text.Key)))
            faults.Add(text.Place, $"\"{text.Key}\" has an empty text");
    }

    /// <summary>
    /// One empty language is enough; an absent one gives null and doesn't count.
    /// </summary>
    private static bool IsEmpty(TextEntry text) => text.Languages.GetValueOrDefault("en") == "" || text.Languages.GetValueOrDefault("zh") == "";
}
