/*
 * Checks event_templete: the endings must have rows, and the chance, repetition and place of an
 * event must fit its type and its conditions. The rules on single rows go through Checks.Every,
 * which adds a fault for each row that fails. Conditions come from event_cond_templete, looked up
 * by the id of the event. DialogueRules reads the lists of endings too, so a change to them
 * reaches its checks as well.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>When dialogues begin.</summary>
internal static class EventRules
{
    private const string Events = "event_templete";

    /// <summary>Conversations without which the run of the hero they belong to would never end.</summary>
    public static readonly string[] Endings =
    [
        nameof(QuestEventType.eEnd), nameof(QuestEventType.eTrueEnd),
        nameof(QuestEventType.eOutcomeOfSo), nameof(QuestEventType.eOutcomeVampire), nameof(QuestEventType.eOutComeOfAd),
    ];

    /// <summary>Each of them is told when its hero wins for the first time.</summary>
    public static readonly string[] FirstEndings =
        [nameof(QuestEventType.eOutcomeOfSo), nameof(QuestEventType.eOutcomeVampire), nameof(QuestEventType.eOutComeOfAd)];

    /// <summary>Conversations whose chance is drawn several times a turn.</summary>
    private static readonly string[] Restless =
    [
        nameof(QuestEventType.eRoomOfOrcs2), nameof(QuestEventType.eResetMan2),
        nameof(QuestEventType.eMinionOfDemonRage2), nameof(QuestEventType.eHellKitchen2),
    ];

    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        if (!tables.TryGetValue(Events, out var events)) return;
        var check = new Checks(tables, faults);
        // An event without conditions gives an empty group here, not an error.
        var conditions = tables.Of("event_cond_templete").ToLookup(static row => row["event_id"]);
        foreach (string ending in Endings.Where(ending => !events.Rows.Exists(row => row["type"] == ending)))
            faults.Add(events.Top, $"{Events}: {ending} has no row, and nothing else ends that run");
        check.Every(Events, "trigger_rate", static row => row.Number("trigger_rate") is > 0 and <= 1, "it is a chance between 0 and 1");
        // The rule before this one would let an ending have 0.5.
        check.Every(Events, "trigger_rate", static row => row.Number("trigger_rate") == 1 || !Endings.Contains(row["type"]), "an ending always comes: 1");
        check.Every(Events, "is_appeared_once", static row => row.Int("is_appeared_once") is 0 or 1,
            "a new player has seen nothing: 0 comes again and again, 1 comes once");
        // eTrueEnd is let off and may have 0 or 1; the other endings must have 0, the first
        // endings among them. DialogueRules relies on this when it lets those give something for
        // ever without asking for 1.
        check.Every(Events, "is_appeared_once",
            static row => row["is_appeared_once"] == "0" || row["type"] == nameof(QuestEventType.eTrueEnd) || !Endings.Contains(row["type"]),
            "an ending comes in every run: 0");
        check.Every(Events, "is_random", static row => row["is_random"] == "0" || !Endings.Contains(row["type"]),
            "an ending is not left to the character on a cell");
        check.Every(Events, "is_random", row => row["is_random"] == "0" || !conditions[row["id"]].Any(IsAtEntry),
            "what begins at the entry is not left to the character on a cell");
        // One condition is enough, of whatever type.
        check.Every(Events, "type", row => !Restless.Contains(row["type"]) || conditions[row["id"]].Any(),
            "it is rolled several times a turn and needs a condition in event_cond_templete");
        check.Every(Events, "conversation_name", static row => row["conversation_name"] != "", "an event is a conversation");
    }

    /// <summary>
    /// The value counts too: the same condition with cond 0 doesn't tie the event to the entry.
    /// </summary>
    public static bool IsAtEntry(Row condition) => condition["type"] == nameof(QuestEventCondType.eIsDisplayByEnter) && condition["cond"] == "1";
}
