namespace Gorvath;

/// <summary>Somebody with a story.</summary>
public sealed class EventNpc : GridBase
{
    public EventAttribute? eventAttr;
}
