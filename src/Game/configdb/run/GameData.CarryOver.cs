/*
 * Zeroes the ten perk sums together, so that summing anew does not add to old totals.
 */
namespace Gorvath;

public static partial class GameData
{
    /// <summary>Before the perks are summed anew.</summary>
    public static void ClearCarryOver()
    {
        extraLucky = extraExp = extraCoin = extraHp = extraMagic = extraSoul = extraSoulOff = 0;
        extraDropRate = extraTrapImmuneRate = extraPriceOffRate = 0;
    }
}
