/*
 * Keeps the chosen hero's id in a row found by talvo_id.
 */
namespace Gorvath;

/// <summary>The hero that the player has chosen.</summary>
[DBTableAttr("user_active_hero")]
public sealed class UserActiveHeroAttribute : DbObjectBase<UserActiveHeroAttribute>
{
    private const int FirstHero = (int)HeroType.eSoldier;

    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("talvo_id")] public string talvoId = "";
    [DBFieldAttr("hero_id")] public int heroId;

    /// <summary>
    /// Gives 0 when the player has no row.
    /// </summary>
    public static int GetUserActiveHeroId(string talvoId) => GetWhere("talvo_id", talvoId)?[0].heroId ?? 0;

    /// <summary>
    /// The first list holds the column to set, the second the condition; userId is matched against
    /// talvo_id.
    /// </summary>
    public static bool UpdateUserActiveHero(string userId, int heroId) =>
        UpdateDataToDbEx(new UserActiveHeroAttribute(), [new CoupleItem("hero_id", $"{heroId}")], [new CoupleItem("talvo_id", userId)]);

    /// <summary>
    /// Acts on the player in GameData.talvoId only.
    /// </summary>
    public static bool ResetUserActiveHero() => UpdateUserActiveHero(GameData.talvoId, FirstHero);
}
