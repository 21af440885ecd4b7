namespace Gorvath;

/// <summary>Keeps something from the hero while a carrier is at work.</summary>
public abstract class LockAffixBase<T> : CarriedAffixBase where T : LockAffixBase<T>, ILock
{
    /// <summary>Carriers at work. It is counted anew whenever one begins or ends.</summary>
    public static int refCount;

    /// <summary>One of those who keep it from him; null when nobody does.</summary>
    public static Actor? Keeper => GameData.eventList.OfType<T>().LastOrDefault(static affix => affix.isUsed)?.owner;

    static LockAffixBase() => GameData.onClearByLevel += static () => Flush(0);

    /// <summary>A new board, or the return to an old one.</summary>
    public static void Flush(int count)
    {
        refCount = count;
        T.Lock(count > 0);
    }

    protected override void Begin() => Flush(CountActive<T>());

    protected override void End() => Flush(CountActive<T>());
}
