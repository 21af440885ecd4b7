namespace Gorvath;

public static partial class GameData
{
    /// <summary>What dialogue events ask about the run.</summary>
    public static Dictionary<QuestEventCondType, bool> condsMap = [];

    /// <summary>The dialogue events that can still come in this run.</summary>
    public static List<EventAttribute> eventManagerList = [];

    public static void SetCondState(QuestEventCondType type, bool state)
    {
        if (type is QuestEventCondType.eUnknow or QuestEventCondType.eMax) return;
        condsMap[type] = state;
    }

    /// <summary>All false, as at the begin of a run.</summary>
    public static void InitCondMap()
    {
        for (var type = QuestEventCondType.eUnknow + 1; type < QuestEventCondType.eMax; type++) SetCondState(type, false);
    }

    public static EventAttribute? GetEventByType(QuestEventType type) => eventManagerList.Find(one => one.type == type);

    private static void ResetEventState() => eventManagerList.ForEach(static one => one.isChecked = false);
}
