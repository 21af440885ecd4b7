/*
 * Stores one total per perk type and offers the rows as a map by that type.
 */
namespace Gorvath;

/// <summary>The sum of what the player has bought of one perk.</summary>
[DBTableAttr("user_carry_over")]
public sealed class UserCarryOverAttribute : DbObjectBase<UserCarryOverAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("effect_val")] public float effectVal;
    [DBFieldAttr("type")] public CarryOverType type;

    /// <summary>
    /// Needs one row per type at most, since ToDictionary throws on a repeated key.
    /// </summary>
    public static Dictionary<CarryOverType, UserCarryOverAttribute>? GetUserCarryOverMap() => GetAllDataFromDb()?.ToDictionary(static row => row.type);

    /// <summary>
    /// The rows stay; only their totals go to 0.
    /// </summary>
    public static void Reset()
    {
        foreach (var row in GetAllDataFromDb() ?? [])
        {
            row.effectVal = 0;
            row.UpdateData();
        }
    }

    /// <summary>
    /// Saves effect_val alone.
    /// </summary>
    public void UpdateData() => UpdateDataToDb([GetCoupleItem(this, nameof(effectVal))!]);
}
