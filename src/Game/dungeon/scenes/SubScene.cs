namespace Gorvath;

/// <summary>Side levels: there are none yet.</summary>
public static class SubScene
{
    public static int generateCounts, clearCounts;
}
