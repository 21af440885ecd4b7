namespace Gorvath;

/// <summary>How many of each kind a floor has got so far, against the most that it may have.</summary>
internal sealed class FloorQuota<T>(Func<T, int> most) where T : struct, Enum
{
    private readonly Dictionary<T, int> counts = [];
    private int others;

    public void Reset()
    {
        counts.Clear();
        others = 0;
    }

    public bool HasRoom(T type) => counts.GetValueOrDefault(type) < most(type);

    /// <summary>The plan's main kind with its chance, else one of the others; none when that has no room any more.</summary>
    /// <param name="mostOthers">On one floor, of all other kinds together.</param>
    public T Choose(float mainRate, T main, List<T>? list, int mostOthers)
    {
        if (CommonUtils.CheckRate(mainRate)) return Take(main);
        return list is { Count: > 0 } ? TakeOther(Engine.Chance.Rules.Pick(list), mostOthers) : default;
    }

    public T TakeOther(T type, int mostOthers)
    {
        if (others >= mostOthers || !HasRoom(type)) return default;
        others++;
        return Take(type);
    }

    public T Take(T type)
    {
        if (!HasRoom(type)) return default;
        counts[type] = counts.GetValueOrDefault(type) + 1;
        return type;
    }
}
