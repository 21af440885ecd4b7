namespace Gorvath;

/// <summary>A condition of the run that an event asks for.</summary>
[DBTableAttr("event_cond_templete")]
public sealed class EventCondAttribute : DbObjectBase<EventCondAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("event_id")] public int eventId;
    [DBFieldAttr("type")] public QuestEventCondType type;
    [DBFieldAttr("cond")] public bool cond;

    public static List<EventCondAttribute>? GetByEventId(int eventId) => GetWhere("event_id", eventId);
}
