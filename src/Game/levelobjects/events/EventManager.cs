namespace Gorvath;

/// <summary>Chooses dialogue events: nobody speaks in the dungeon yet.</summary>
public static class EventManager
{
    public static void Start() { }

    public static EventAttribute? GetOneRandomEvent(bool isInSubScene) => null;

    public static void CheckEnterEventTrigger(bool isInSubScene) { }

    public static void CheckEventTriggerByType(QuestEventType type) { }

    /// <summary>A condition that holds only while these are asked.</summary>
    public static void CheckWhile(QuestEventCondType condition, params ReadOnlySpan<QuestEventType> types)
    {
        GameData.SetCondState(condition, true);
        foreach (var type in types) CheckEventTriggerByType(type);
        GameData.SetCondState(condition, false);
    }
}
