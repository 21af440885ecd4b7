namespace Gorvath;

/// <summary>The queue of dialogue events: it is empty yet.</summary>
public static class EventDispatcher
{
    public static void ClearEventList() { }

    /// <summary>Nobody speaks yet: the warden of the arena takes his money without a word.</summary>
    public static void AddEvent(EventAttribute attr, int index)
    {
        if (attr.conversationName is not ("Arena" or "ArenaOnce")) return;
        ArenaScene.PayDeposit(SubSceneManager.arenaAttr?.deposit ?? 0);
        HelpBehavior.EntryArena(SubSceneEntry.curEntry);
    }
}
