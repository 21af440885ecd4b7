/*
 * Builds picture names from grade and kind, numbering three kinds for each grade in turn.
 */
namespace Gorvath;

/// <summary>How stones look.</summary>
public static class MorvaneMono
{
    private const int KindsOfGrade = 3;

    /// <summary>Empty for a stone that does not exist.</summary>
    public static string GetMorvaneSpriteName(SceneStarType grade, SceneStarSubType kind, bool isLittle)
    {
        int place = grade switch { SceneStarType.eCopper => 0, SceneStarType.eSilver => 1, SceneStarType.eGold => 2, _ => -1 };
        if (place < 0 || (int)kind is < 1 or > KindsOfGrade) return "";
        // Copper gets 1 to 3, silver 4 to 6, gold 7 to 9: silver of kind 2 is 2 + 3 * 1 = 5, so
        // morvane_05.
        return $"{(isLittle ? "morvane_little_0" : "morvane_0")}{(int)kind + KindsOfGrade * place}";
    }
}
