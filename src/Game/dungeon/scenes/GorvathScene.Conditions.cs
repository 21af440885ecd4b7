/*
 * Translates the state of the run into the flags that dialogue events test. FloorConditions reads
 * the floor ranges out of enum names once, for questCondMap; CheckConds compares them with the
 * present floor, so it must run again whenever floor or god changes.
 */
namespace Gorvath;

// What dialogue events ask about the floor.
public sealed partial class GorvathScene
{
    private const int LongBoredom = 20;

    public static void CheckConds()
    {
        int level = GameData.GetCurrentLevel();
        // Both ends belong to the range, and a floor outside it clears the flag.
        foreach (var (type, (min, max)) in questCondMap) GameData.SetCondState(type, min <= level && level <= max);
        int idleTalks = Engine.Preferences.GetInt(EventResultFactory.NothingKey, 0);
        if (idleTalks >= LongBoredom) GameData.SetCondState(QuestEventCondType.eNothingHappend_GT_20, true);
        GameData.SetCondState(QuestEventCondType.eIsSatiGod, GodAttribute.curGod != null);
        GameData.SetCondState(QuestEventCondType.eBetrayalGod_GT_1, GodAttribute.betrayalCounts > 0);
        GameData.SetCondState(QuestEventCondType.eBetrayalGod_GT_2, GodAttribute.betrayalCounts > 1);
        GameData.SetCondState(QuestEventCondType.eMorvane_GT_1, UserStarsAttribute.GetAllStarNums() > 0);
        // Zero means that no appearance is pending. Once the floor is reached the flag is set and
        // the mark goes back to zero, so later calls stop here.
        if (GameData.necAppearFloor == 0 || level < GameData.necAppearFloor) return;
        GameData.SetCondState(QuestEventCondType.eNecAppear, true);
        GameData.necAppearFloor = 0;
    }

    private static Dictionary<QuestEventCondType, (int, int)> FloorConditions()
    {
        var map = new Dictionary<QuestEventCondType, (int, int)>();
        for (var type = QuestEventCondType.eLvl_Min + 1; type < QuestEventCondType.eLvl_Max; type++)
        {
            // A name that ends in _5_10 gives (5, 10); one without exactly two underscores is
            // passed over.
            if ($"{type}".Split('_') is [_, var min, var max]) map[type] = (int.Parse(min, null), int.Parse(max, null));
        }
        return map;
    }
}
