/*
 * Holders add to one static sum and subtract from it in UnInit; a reset of the game data clears
 * it.
 */
namespace Gorvath;

/// <summary>More cells hold a blood vial.</summary>
public sealed class BloodVialRateIncAffix : AttributeAffixBase
{
    public static float bloodVialRate;

    static BloodVialRateIncAffix() => GameData.onResetAllData += static () => bloodVialRate = 0;

    public override void SetEffect(float val) => bloodVialRate += val;
}
