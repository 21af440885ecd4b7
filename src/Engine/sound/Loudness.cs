using System.Runtime.Intrinsics;

namespace Gorvath.Engine;

/// <summary>
/// How loud a sound is to an ear, in decibels below full scale: bass counts less, the range of speech more
/// (the weighting of ITU-R BS.1770).
/// </summary>
internal static class Loudness
{
    /// <summary>An ear sums up about a fifth of a second.</summary>
    private const float Window = 0.2f;

    public const float Silence = -120;

    /// <summary>The loudest moment: what counts for an effect.</summary>
    public static float Peak(ReadOnlySpan<float> frames) => Decibels(Energies(frames).DefaultIfEmpty(0).Max());

    /// <summary>The mean without the pauses: what counts for music.</summary>
    public static float Mean(ReadOnlySpan<float> frames)
    {
        // A second out of four tells as much as the whole.
        var energies = new List<double>();
        for (int start = 0; start < frames.Length; start += Sound.Rate * 2 * 4)
            energies.AddRange(Energies(frames[start..Math.Min(start + Sound.Rate * 2, frames.Length)]));
        var heard = energies.Where(static energy => Decibels(energy) > -70).ToList();
        if (heard.Count == 0) return Silence;
        double gate = heard.Average() * 0.1;
        return Decibels(heard.Where(energy => energy > gate).Average());
    }

    private static float Decibels(double energy) => energy <= 0 ? Silence : MathF.Max((float)(10 * Math.Log10(energy)) - 0.691f, Silence);

    /// <summary>The energy of each half-overlapping window, both ears together.</summary>
    private static List<double> Energies(ReadOnlySpan<float> frames)
    {
        int half = Sound.Frames(Window / 2);
        var halves = new List<double>(frames.Length / 2 / half + 1);
        var ears = new Ears();
        for (int start = 0; start < frames.Length; start += half * 2)
        {
            var part = frames[start..Math.Min(start + half * 2, frames.Length)];
            var energy = Vector128<float>.Zero;
            for (int i = 0; i < part.Length; i += 2)
            {
                var heard = ears.Hear(Vector128.Create(part[i], part[i + 1], 0, 0));
                energy += heard * heard;
            }
            halves.Add(Vector128.Sum(energy) / (half * 2));
        }
        halves.Add(0);
        var energies = new List<double>(halves.Count);
        for (int i = 1; i < halves.Count; i++) energies.Add(halves[i - 1] + halves[i]);
        return energies;
    }

    /// <summary>A shelf that lifts the highs by 4 dB, and a floor that cuts what is felt rather than heard.</summary>
    private struct Ears
    {
        private const float Lift = 1.585f; // 4 dB

        private Filter shelf, floor;

        public Ears()
        {
            shelf.Tune(1500, 0.7f);
            floor.Tune(38, 0.5f);
        }

        public Vector128<float> Hear(Vector128<float> sample) => floor.High(sample + (Lift - 1) * shelf.High(sample));
    }
}
