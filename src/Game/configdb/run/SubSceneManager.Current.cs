namespace Gorvath;

public static partial class SubSceneManager
{
    /// <summary>Monsters of the side level, and how many of them are dead.</summary>
    public static int subSceneMonsterCount, curSceneKilledMonsterCount;

    /// <summary>The fight behind the arena's gate.</summary>
    public static ArenaAttribute? arenaAttr;
}
