/*
 * Loads dialogue events together with their conditions and tracks in the table which one-time
 * events were seen. Both list readers attach the conditions through WithConditions; ResetEvent
 * goes over the same list and uses UpdateAppearCounts to make seen events available again.
 */
namespace Gorvath;

/// <summary>A dialogue event.</summary>
[DBTableAttr("event_templete")]
public sealed class EventAttribute : DbObjectBase<EventAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public QuestEventType type;
    [DBFieldAttr("trigger_rate")] public float triggerRate;
    [DBFieldAttr("npc_name")] public string npcName = "";
    [DBFieldAttr("conversation_name")] public string conversationName = "";

    /// <summary>Offered by the character that waits on a cell.</summary>
    [DBFieldAttr("is_random")] public bool isRandom;
    [DBFieldAttr("is_in_sub_scene")] public bool isInSubScene;

    /// <summary>0 comes again and again, 1 comes once and has not yet, 2 has been seen.</summary>
    [DBFieldAttr("is_appeared_once")] public int isAppearedOnce;

    /// <summary>
    /// Not a column: null until WithConditions has run, and after it if the lookup gives null.
    /// </summary>
    public List<EventCondAttribute>? condList;
    public bool isChecked;

    public static List<EventAttribute>? GetEventsList() => GetAllDataFromDb()?.ConvertAll(static row => row.WithConditions());

    /// <summary>
    /// Follows the order of the ids, and OfType drops those without a row.
    /// </summary>
    public static List<EventAttribute> GetEventsListByIdList(List<int> idList) =>
        [.. idList.Select(static id => GetDataById(id)?.WithConditions()).OfType<EventAttribute>()];

    public static void ResetEvent()
    {
        foreach (var row in GetEventsList() ?? [])
        {
            // Only a seen event goes from 2 back to 1; a repeating one stays at 0.
            if (row.isAppearedOnce > 1) row.UpdateAppearCounts(1);
        }
    }

    public void UpdateAppearCounts(int appearCounts)
    {
        isAppearedOnce = appearCounts;
        UpdateDataToDb([GetCoupleItem(this, nameof(isAppearedOnce))!]);
    }

    private EventAttribute WithConditions()
    {
        condList = EventCondAttribute.GetByEventId(id);
        return this;
    }
}
