namespace Gorvath;

/// <summary>Takes hit points from the hero for the rest of the run.</summary>
public static class CurseAffix
{
    public static int curseVal, overlapCount;

    /// <summary>After a saved run was restored.</summary>
    public static void ForceInit() => Hero.GetCurHero()?.AttrMaxEnhance(new BaseAttribute { hp = curseVal }, true);

    public static void Reset() => (curseVal, overlapCount) = (0, 0);
}
