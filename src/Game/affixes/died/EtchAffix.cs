namespace Gorvath;

/// <summary>Lets every blow hurt the hero more for the rest of the run.</summary>
public static class EtchAffix
{
    public static int etchVal, overlapCount;

    /// <summary>After a saved run was restored.</summary>
    public static void ForceInit() { }

    public static void Reset() => (etchVal, overlapCount) = (0, 0);
}
