/*
 * Each curve leads from 0 to 1; Back passes 1, to about 1.1, before it settles.
 */
namespace Gorvath.Engine;

public static class Ease
{
    /// <summary>The share of the way after a share of the time.</summary>
    public static float At(Easing easing, float time) => easing switch
    {
        Easing.In => time * time,
        Easing.Out => 1 - (1 - time) * (1 - time),
        Easing.InOut => time * time * (3 - 2 * time),
        Easing.Back => 1 + 2.7f * MathF.Pow(time - 1, 3) + 1.7f * MathF.Pow(time - 1, 2),
        Easing.Bounce => Bounce(time),
        _ => time,
    };

    private static float Bounce(float time)
    {
        // Height is width squared, so the first arc reaches 1 at 1 / width.
        const float height = 7.5625f, width = 2.75f;
        if (time < 1 / width) return height * time * time;
        // The assignment runs first, so both factors are shifted: 0.5 becomes -0.045 and gives
        // 0.766.
        if (time < 2 / width) return height * (time -= 1.5f / width) * time + 0.75f;
        if (time < 2.5f / width) return height * (time -= 2.25f / width) * time + 0.9375f;
        return height * (time -= 2.625f / width) * time + 0.984375f;
    }
}
