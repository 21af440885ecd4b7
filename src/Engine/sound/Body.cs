/*
 * Makes the sound of one strike as a sum of fading sine waves. The constructor picks the overtones
 * for the kind, drops those too high for the sample rate and works out a turn per sample and a
 * starting level for each. Fill moves them on sample by sample and keeps where they stand, so
 * successive buffers join without a break.
 */
namespace Gorvath.Engine;

/// <summary>Something that is struck and rings: a handful of overtones, the high ones gone first.</summary>
internal sealed class Body
{
    // Overtones as ratios to the pitch, and how much of each there is.
    private static readonly (float Ratio, float Share)[] Bell =
        [(0.5f, 0.5f), (1, 1), (1.2f, 0.5f), (1.5f, 0.2f), (2, 0.6f), (2.52f, 0.25f), (3.01f, 0.2f), (4.17f, 0.15f)];
    private static readonly (float Ratio, float Share)[] Glass = [(1, 1), (2.76f, 0.35f), (5.4f, 0.2f), (8.93f, 0.08f)];
    private static readonly (float Ratio, float Share)[] Wood = [(1, 1), (3.98f, 0.3f), (9.6f, 0.12f)];
    private static readonly (float Ratio, float Share)[] Metal =
        [(1, 1), (1.48f, 0.7f), (2.31f, 0.8f), (2.87f, 0.5f), (3.76f, 0.6f), (4.61f, 0.4f), (5.93f, 0.35f), (8.2f, 0.25f)];
    private static readonly (float Ratio, float Share)[] Skin = [(1, 1), (1.59f, 0.5f), (2.14f, 0.35f), (2.3f, 0.25f), (2.65f, 0.2f), (2.92f, 0.15f)];

    /// <summary>
    /// One index is one overtone in all four. The first two hold its fixed turn per sample; level
    /// and phase are the pointer's two coordinates, which Fill changes.
    /// </summary>
    private readonly float[] cosine, sine, level, phase;

    /// <param name="ring">Seconds until the lowest overtone has faded away.</param>
    public Body(ToneKind kind, float pitch, float ring, float bright)
    {
        var all = kind switch
        {
            ToneKind.Bell => Bell,
            ToneKind.Glass => Glass,
            ToneKind.Wood => Wood,
            ToneKind.Metal => Metal,
            _ => Skin,
        };
        // Stays below half the sample rate, above which a tone would come back as a false lower
        // one. If nothing is left, Fill gives silence.
        var heard = all.Where(one => one.Ratio * pitch < Sound.Rate * 0.4f).ToArray();
        cosine = new float[heard.Length];
        sine = new float[heard.Length];
        level = new float[heard.Length];
        phase = new float[heard.Length];
        for (int i = 0; i < heard.Length; i++)
        {
            float angle = 2 * MathF.PI * pitch * heard[i].Ratio / Sound.Rate;
            // With a ring of 2 seconds, ratio 4.17 fades in about 0.55. Ratios below 1 count as 1
            // and get the full ring.
            float seconds = ring / MathF.Pow(MathF.Max(heard[i].Ratio, 1), 0.9f);
            // Multiplied once per sample, this leaves a thousandth of the level after that many
            // seconds.
            float keep = MathF.Pow(0.001f, 1 / (seconds * Sound.Rate));
            cosine[i] = keep * MathF.Cos(angle);
            sine[i] = keep * MathF.Sin(angle);
            // The factor applies once per octave above the pitch: 0.5 for bright gives 1 and
            // leaves the shares as they are, 0 gives 0.2.
            level[i] = heard[i].Share * MathF.Pow(0.2f + 1.6f * bright, MathF.Log2(MathF.Max(heard[i].Ratio, 1)));
        }
    }

    /// <summary>Each overtone is a pointer that turns and shrinks.</summary>
    public void Fill(Span<float> output)
    {
        output.Clear();
        for (int i = 0; i < cosine.Length; i++)
        {
            float c = cosine[i], s = sine[i], x = level[i], y = phase[i];
            for (int k = 0; k < output.Length; k++)
            {
                // Taken before the turn, so the first sample is 0 and the strike starts without a
                // jump.
                output[k] += y;
                (x, y) = (x * c - y * s, x * s + y * c);
            }
            level[i] = x;
            phase[i] = y;
        }
    }
}
