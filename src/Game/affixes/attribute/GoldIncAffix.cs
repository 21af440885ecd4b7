namespace Gorvath;

/// <summary>More coins in every box.</summary>
public sealed class GoldIncAffix : AttributeAffixBase
{
    public static float coinIncRate;

    public override void SetEffect(float val) => coinIncRate += val;
}
