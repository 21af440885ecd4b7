namespace Gorvath;

/// <summary>Chooses who speaks, and when. Each event comes once in a run at most; a run that goes on has none until its next floor.</summary>
public sealed class EventManager : EventAffixBase
{
    /// <summary>These wait for something that can happen in any turn.</summary>
    private static readonly QuestEventType[] Restless =
        [QuestEventType.eRoomOfOrcs2, QuestEventType.eResetMan2, QuestEventType.eMinionOfDemonRage2, QuestEventType.eHellKitchen2];

    public static bool isBanned;
    public static EventManager? manager;

    /// <summary>On a floor where somebody waits with a story, nobody speaks at the entry.</summary>
    public bool isCheckEntryEvent = true;

    public EventManager() => isExistForever = isTargetSelf = true;

    /// <summary>Chosen on this floor, and not heard yet: whoever leaves may still hear them later.</summary>
    private static readonly List<EventAttribute> untold = [];

    /// <summary>What somebody on this floor wants done, having given nothing for it yet.</summary>
    public static readonly Dictionary<QuestEventCondType, EventAttribute> Wishes = [];

    static EventManager() => GameData.onClearByLevel += static () =>
    {
        untold.Clear();
        Wishes.Clear();
    };

    /// <summary>The stories that this run can still tell.</summary>
    public static IEnumerable<EventAttribute> Left => GameData.eventManagerList.Concat(untold);

    /// <summary>The end of a run is told however often it was put aside.</summary>
    private static bool IsSilent => isBanned && !GameData.isBossBattle || GameData.gameMode != GameMode.eNormal;

    public static void Start()
    {
        isBanned = !GameData.isNewGame;
        if (Hero.GetCurHero() is not { } hero) return;
        if (manager is null) (manager = new EventManager()).Activate(new AffixBaseAttribute { affixName = nameof(EventManager) }, hero);
        else manager.SetOwner(hero); // restoring the hero may have cleared all affixes
    }

    public static void Stop()
    {
        manager?.RemoveTarget();
        manager = null;
    }

    public static EventAttribute? GetOneRandomEvent(bool isInSubScene)
    {
        var found = IsSilent ? null : Candidates(row => row.isRandom && row.isInSubScene == isInSubScene).FirstOrDefault();
        if (found != null) Take(found);
        if (manager != null) manager.isCheckEntryEvent = found is null;
        return found;
    }

    public static void CheckEnterEventTrigger(bool isInSubScene)
    {
        if (IsSilent) return;
        Offer(row => !row.isRandom && row.isInSubScene == isInSubScene && IsHasCond(row.condList, QuestEventCondType.eIsDisplayByEnter));
        GameData.SetCondState(QuestEventCondType.eIsDisplayByEnter, false);
    }

    public static void CheckEventTriggerByType(QuestEventType type)
    {
        if (!IsSilent) Offer(row => !row.isRandom && row.type == type);
    }

    /// <summary>A condition that holds only while these are asked.</summary>
    public static void CheckWhile(QuestEventCondType condition, params ReadOnlySpan<QuestEventType> types)
    {
        GameData.SetCondState(condition, true);
        foreach (var type in types) CheckEventTriggerByType(type);
        GameData.SetCondState(condition, false);
    }

    /// <summary>Whether it is asked at all, for true or for false.</summary>
    public static bool IsHasCond(List<EventCondAttribute>? list, QuestEventCondType type) =>
        type != QuestEventCondType.eUnknow && (list?.Exists(row => row.type == type) ?? false);

    public static bool CheckConds(List<EventCondAttribute>? list) =>
        list?.TrueForAll(static row => GameData.condsMap.GetValueOrDefault(row.type) == row.cond) ?? true;

    public override bool AutoWork()
    {
        if (!base.AutoWork() || GameData.isBossBattle || isBanned) return false;
        if (isCheckEntryEvent && GameData.condsMap.GetValueOrDefault(QuestEventCondType.eIsDisplayByEnter)) CheckEnterEventTrigger(false);
        foreach (var type in Restless) CheckEventTriggerByType(type);
        return true;
    }

    /// <summary>From the last row to the first. The roll comes last: who only fails it may try again.</summary>
    private static IEnumerable<EventAttribute> Candidates(Func<EventAttribute, bool> isWanted) => GameData.eventManagerList.ToArray().Reverse()
        .Where(row => isWanted(row) && row.isAppearedOnce <= 1 && !row.isChecked && !IsForbidden(row.type) && CheckConds(row.condList)
            && CommonUtils.CheckRate(row.triggerRate));

    /// <summary>A god who offers himself, in a run without gods.</summary>
    private static bool IsForbidden(QuestEventType type) => type == QuestEventType.eCallOfEvil && GameData.isBanGodRef;

    /// <summary>It has ended, or something has come of it already.</summary>
    public static void Told(EventAttribute row)
    {
        untold.Remove(row);
        if (row.isAppearedOnce == 1) row.UpdateAppearCounts(2);
    }

    /// <summary>
    /// Only one is heard, the likeliest. The others who were ready then are lost for the run, but for those who pay, and for whoever
    /// has said that he will come.
    /// </summary>
    private static void Offer(Func<EventAttribute, bool> isWanted)
    {
        foreach (var row in Candidates(isWanted).OrderByDescending(static row => row.triggerRate))
        {
            Take(row);
            bool waits = row.type == QuestEventType.eArchlich || Restless.Contains(row.type);
            if (!EventDispatcher.AddEvent(row, waits ? int.MaxValue : 1)) untold.Remove(row);
        }
    }

    private static void Take(EventAttribute row)
    {
        GameData.eventManagerList.Remove(row);
        untold.Add(row);
        row.isChecked = true;
    }
}
