/*
 * Reads and writes the coins of a player, in a row found by user_id.
 */
namespace Gorvath;

/// <summary>The player's purse.</summary>
[DBTableAttr("user_property")]
public sealed class UserPropertyAttribute : DbObjectBase<UserPropertyAttribute>
{
    /// <summary>
    /// The gold that a reset leaves in the table.
    /// </summary>
    private const int FirstGold = 100;

    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("user_id")] public string userId = "";
    [DBFieldAttr("token_coins")] public int tokenCoins;
    [DBFieldAttr("gold_coins")] public int goldCoins;
    /// <summary>
    /// Not among the columns that UpdateUserProrperty writes, so a reset leaves the shared storage
    /// as it is.
    /// </summary>
    [DBFieldAttr("shared_storage_slot_nums")] public int sharedStorageSlotNums;

    /// <summary>
    /// Null when the player has no row.
    /// </summary>
    public static UserPropertyAttribute? GetUserProperty(string talvoId) => GetWhere("user_id", talvoId)?[0];

    /// <summary>Writes the table only; the purse in play stays.</summary>
    public static bool UpdateUserProrperty(int tokenCoins, int goldCoins) => UpdateDataToDbEx(new UserPropertyAttribute(),
        [new CoupleItem("token_coins", $"{tokenCoins}"), new CoupleItem("gold_coins", $"{goldCoins}")], [new CoupleItem("user_id", GameData.talvoId)]);

    /// <summary>
    /// Affects the player in GameData.talvoId only, whose tokens go to 0.
    /// </summary>
    public static bool ResetUserProperty() => UpdateUserProrperty(0, FirstGold);
}
