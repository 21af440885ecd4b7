namespace Gorvath;

/// <summary>Gates to side levels: no floor has one yet.</summary>
public static class SubSceneManager
{
    public static int subSceneMonsterCount, curSceneKilledMonsterCount;
    public static ArenaAttribute? arenaAttr;

    public static bool PreGenerate() => false;
}
