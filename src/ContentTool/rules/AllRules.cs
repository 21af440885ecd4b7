namespace Gorvath.ContentTool.Rules;

/// <summary>One rule or a few of one topic: looks at all tables and tells what is wrong.</summary>
internal delegate void Rule(Dictionary<string, Table> tables, Faults faults);

/// <summary>The one place where rules about rows are listed.</summary>
internal static class AllRules
{
    public static readonly Rule[] All =
    [
        SchemaRules.Check, HeroRules.Check, PropRules.Check, ItemRules.Check, LootRules.Check, MonsterRules.Check, MonsterAffixRules.Check,
        FloorRules.Check, CellRules.Check, GodRules.Check, ProgressRules.Check, EventRules.Check,
    ];
}
