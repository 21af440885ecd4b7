namespace Gorvath;

/// <summary>The queue of dialogue events: it is empty yet.</summary>
public static class EventDispatcher
{
    public static void ClearEventList() { }
}
