namespace Gorvath;

// No stone drops yet, and none is lost.
public static partial class MorvaneManager
{
    /// <summary>True when the monster leaves a stone instead of a box.</summary>
    public static bool SearchMV(MonsterBase monster) => false;

    /// <summary>Stones of an unknown kind are none.</summary>
    public static void PickUpMorvane(SceneStarType mainType, SceneStarSubType subType, int num)
    {
        if (UserStarsAttribute.GetStarAttrByType(GameData.starList, mainType, subType) is not { } held) return;
        held.starNums += num;
        held.UpdateData();
    }

    public static void DeleteRandomMorvane(SceneStarType mainType, int num) { }
}
