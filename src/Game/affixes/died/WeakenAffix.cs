namespace Gorvath;

/// <summary>Weakens the hero's blows for the rest of the run.</summary>
public static class WeakenAffix
{
    public static int weakenVal, overlapCount;

    /// <summary>After a saved run was restored.</summary>
    public static void ForceInit() { }

    public static void Reset() => (weakenVal, overlapCount) = (0, 0);
}
