namespace Gorvath;

/// <summary>What a conquest does to its run: no run has one yet.</summary>
public static class ConquerFactory
{
    public static void InitByType(ConquerType type) { }
}
