/*
 * Counts and spends the stones in GameData.starList, and keeps the statistics of their use.
 */
namespace Gorvath;

/// <summary>The stones that the player holds.</summary>
public static partial class MorvaneManager
{
    public static void CheckIsHasMorvane() => GameData.SetCondState(QuestEventCondType.eHasMorvane, UserStarsAttribute.GetAllStarNums() > 0);

    public static bool CheckMorvaneEnough(SceneStarType mainType, int num) => UserStarsAttribute.GetStarNumsByMainType(GameData.starList, mainType) >= num;

    /// <summary>False when there are fewer: then none is taken.</summary>
    public static bool DeleteMorvaneByNum(SceneStarType mainType, SceneStarSubType subType, int num)
    {
        // Both checks come before any change, so a refusal leaves stock and statistics as they
        // were.
        if (UserStarsAttribute.GetStarAttrByType(GameData.starList, mainType, subType) is not { } held || held.starNums < num) return false;
        held.starNums -= num;
        held.UpdateData();
        DataStatistics.data.usedMorvane++;
        int points = mainType switch { SceneStarType.eGold => 3, SceneStarType.eSilver => 2, SceneStarType.eCopper => 1, _ => 0 };
        // Points count once per call, whatever num is: gold spent on level 4 adds 3 * 4 = 12.
        DataStatistics.data.morvaneScores += points * GameData.GetCurrentLevel();
        return true;
    }
}
