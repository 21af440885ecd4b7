using Gorvath.Engine;

namespace Gorvath;

/// <summary>The stones that the player holds. They outlive his heroes. MorvaneManager.Drops.cs decides where one is found.</summary>
public static partial class MorvaneManager
{
    private const float GoldRate = 0.15f, SilverRate = 0.3f;

    private static readonly SceneStarType[] Grades = [SceneStarType.eGold, SceneStarType.eSilver, SceneStarType.eCopper];
    private static readonly SceneStarSubType[] Kinds = [SceneStarSubType.eTypeI, SceneStarSubType.eTypeII, SceneStarSubType.eTypeIII];

    public static void CheckIsHasMorvane() => GameData.SetCondState(QuestEventCondType.eHasMorvane, UserStarsAttribute.GetAllStarNums() > 0);

    /// <summary>The kinds of a grade count together.</summary>
    public static bool CheckMorvaneEnough(SceneStarType mainType, int num) => UserStarsAttribute.GetStarNumsByMainType(GameData.starList, mainType) >= num;

    /// <summary>Stones of an unknown kind are none.</summary>
    public static void PickUpMorvane(SceneStarType mainType, SceneStarSubType subType, int num)
    {
        if (UserStarsAttribute.GetStarAttrByType(GameData.starList, mainType, subType) is not { } held) return;
        held.starNums += num;
        held.UpdateData();
        CheckIsHasMorvane();
    }

    public static void PickUpRandomMorvane(SceneStarType mainType, int num)
    {
        for (; num > 0; num--) PickUpMorvane(mainType, Chance.Rules.Pick(Kinds), 1);
    }

    public static void PickUpRandomMorvane(int num)
    {
        for (; num > 0; num--)
        {
            float draw = Chance.Rules.Fraction();
            PickUpRandomMorvane(draw < GoldRate ? SceneStarType.eGold : draw < GoldRate + SilverRate ? SceneStarType.eSilver : SceneStarType.eCopper, 1);
        }
    }

    /// <summary>False when there are fewer: then none is taken.</summary>
    public static bool DeleteMorvaneByNum(SceneStarType mainType, SceneStarSubType subType, int num)
    {
        if (UserStarsAttribute.GetStarAttrByType(GameData.starList, mainType, subType) is not { } held || held.starNums < num) return false;
        held.starNums -= num;
        held.UpdateData();
        CheckIsHasMorvane();
        DataStatistics.data.usedMorvane++;
        int points = mainType switch { SceneStarType.eGold => 3, SceneStarType.eSilver => 2, SceneStarType.eCopper => 1, _ => 0 };
        DataStatistics.data.morvaneScores += points * GameData.GetCurrentLevel();
        return true;
    }

    /// <summary>As far as there are any. Nine stones of one kind are as likely to be hit as a single one.</summary>
    public static void DeleteRandomMorvane(int num) => DeleteRandom(Grades, num);

    public static void DeleteRandomMorvane(SceneStarType mainType, int num) => DeleteRandom([mainType], num);

    /// <summary>Turns stones of one grade into as many of another.</summary>
    /// <param name="num">0 for all of them.</param>
    public static void ChangeMorvane(SceneStarType fromType, SceneStarType toType, int num)
    {
        if (num == 0) num = UserStarsAttribute.GetStarNumsByMainType(GameData.starList, fromType);
        DbManagerEx.InBatch(() =>
        {
            DeleteRandomMorvane(fromType, num);
            PickUpRandomMorvane(toType, num);
        });
        SteamWork.UnlockAchievement(AchType.eACH71);
    }

    private static void DeleteRandom(SceneStarType[] grades, int num)
    {
        for (; num > 0; num--)
        {
            var held = grades.SelectMany(static grade => Kinds, static (grade, kind) => (Grade: grade, Kind: kind))
                .Where(static stone => UserStarsAttribute.GetStarNumsBySubType(GameData.starList, stone.Grade, stone.Kind) > 0).ToArray();
            if (held.Length == 0) return;
            var lost = Chance.Rules.Pick(held);
            DeleteMorvaneByNum(lost.Grade, lost.Kind, 1);
        }
    }
}
