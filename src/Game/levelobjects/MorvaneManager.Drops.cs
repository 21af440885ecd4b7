namespace Gorvath;

// No stone drops yet, so none is picked up or lost.
public static partial class MorvaneManager
{
    /// <summary>True when the monster leaves a stone instead of a box.</summary>
    public static bool SearchMV(MonsterBase monster) => false;

    public static void PickUpMorvane(SceneStarType mainType, SceneStarSubType subType, int num) { }

    public static void DeleteRandomMorvane(SceneStarType mainType, int num) { }
}
