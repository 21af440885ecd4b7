namespace Gorvath;

/// <summary>The stones that the player holds.</summary>
public static partial class MorvaneManager
{
    public static void CheckIsHasMorvane() => GameData.SetCondState(QuestEventCondType.eHasMorvane, UserStarsAttribute.GetAllStarNums() > 0);

    public static bool CheckMorvaneEnough(SceneStarType mainType, int num) => UserStarsAttribute.GetStarNumsByMainType(GameData.starList, mainType) >= num;
}
