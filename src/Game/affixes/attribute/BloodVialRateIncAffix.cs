namespace Gorvath;

/// <summary>More cells hold a blood vial.</summary>
public sealed class BloodVialRateIncAffix : AttributeAffixBase
{
    public static float bloodVialRate;

    public override void SetEffect(float val) => bloodVialRate += val;
}
