/*
 * Values of several holders sum up in one static field: 0.1 and 0.2 make 0.3.
 */
namespace Gorvath;

/// <summary>More coins in every box.</summary>
public sealed class GoldIncAffix : AttributeAffixBase
{
    public static float coinIncRate;

    static GoldIncAffix() => GameData.onResetAllData += static () => coinIncRate = 0;

    public override void SetEffect(float val) => coinIncRate += val;
}
