/*
 * Counts the player's stones by grade and kind, in the table and in lists held in memory. The
 * static getters search the list that they are given or GameData.starList, without a query.
 * UpdateData saves one loaded row, and ResetStars sets both the table and the list in play.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>How many stones of one grade and kind the player holds.</summary>
[DBTableAttr("user_stars")]
public sealed class UserStarsAttribute : DbObjectBase<UserStarsAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("user_id")] public string userId = "";
    [DBFieldAttr("star_main_type")] public SceneStarType mainType;
    [DBFieldAttr("star_sub_type")] public SceneStarSubType subType;
    [DBFieldAttr("star_nums")] public int starNums;

    public static List<UserStarsAttribute>? GetByUserId(string userId) => GetWhere("user_id", userId);

    /// <summary>
    /// Null for a null list as well as for no match.
    /// </summary>
    public static UserStarsAttribute? GetStarAttrByType(List<UserStarsAttribute>? list, SceneStarType mainType, SceneStarSubType subType) =>
        list?.Find(star => star.mainType == mainType && star.subType == subType);

    /// <summary>
    /// Adds up the kinds of one grade: 2 of one kind and 3 of another give 5. A null list gives 0.
    /// </summary>
    public static int GetStarNumsByMainType(List<UserStarsAttribute>? list, SceneStarType mainType) =>
        list?.Where(star => star.mainType == mainType).Sum(static star => star.starNums) ?? 0;

    public static int GetStarNumsBySubType(List<UserStarsAttribute>? list, SceneStarType mainType, SceneStarSubType subType) =>
        GetStarAttrByType(list, mainType, subType)?.starNums ?? 0;

    /// <summary>
    /// Reads the stones in play. The grades are named one by one, so a new grade would count only
    /// once added here.
    /// </summary>
    public static int GetAllStarNums() =>
        new[] { SceneStarType.eCopper, SceneStarType.eSilver, SceneStarType.eGold }.Sum(static grade => GetStarNumsByMainType(GameData.starList, grade));

    /// <summary>Writes the table only; the stones in play stay.</summary>
    public static bool UpdateStarNumsEx(SceneStarType mainType, SceneStarSubType subType, int nums)
    {
        if (nums < 0) Log.Info("UpdateStarNumsEx => star_nums is lt 0");
        // Player, grade and kind together pick the row. The enums are passed by name, such as
        // eCopper, not by number.
        return UpdateDataToDbEx(new UserStarsAttribute(), [new CoupleItem("star_nums", $"{nums}")],
            [new CoupleItem("user_id", GameData.talvoId), new CoupleItem("star_main_type", $"{mainType}"), new CoupleItem("star_sub_type", $"{subType}")]);
    }

    public static void ResetStars(int counts)
    {
        // Grades of zero or below are left out, while the kinds are taken without a filter.
        foreach (var grade in Enum.GetValues<SceneStarType>().Where(static grade => grade > 0))
        {
            foreach (var kind in Enum.GetValues<SceneStarSubType>()) UpdateStarNumsEx(grade, kind, counts);
        }
        // Brings the list in play in line with the table just written.
        GameData.starList?.ForEach(star => star.starNums = counts);
    }

    public void UpdateData()
    {
        if (starNums < 0) Log.Info("UpdateData => star_nums is lt 0");
        UpdateDataToDb([GetCoupleItem(this, nameof(starNums))!]);
    }
}
