/*
 * Packs sounds of different kinds and lengths with PackedSamples and checks that they come out
 * again exactly as 16-bit values, and how small they get.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public class PackedSamplesTests
{
    /// <summary>
    /// The samples alternate between left and right: i / 2 is the frame, i % 2 the side. The last
    /// number is the largest allowed share of the unpacked size; 1.1 lets noise grow by a tenth.
    /// </summary>
    public static TheoryData<string, Func<int, float>, float> Sounds => new()
    {
        { "silence", static _ => 0, 0.08f },
        { "a tone", static i => 0.4f * MathF.Sin(i / 2 * 0.03f + i % 2), 0.5f },
        { "noise", static i => Noise(i), 1.1f },
        { "full scale, up and down", static i => i / 2 % 2 * 2 - 1, 1.1f },
        { "one crack in silence", static i => i == 9001 ? -1 : 0, 0.08f },
        { "left alone", static i => i % 2 == 0 ? Noise(i) : 0, 0.6f },
    };

    /// <summary>
    /// Keeps the low 32 bits of the product and spreads them over -1 to 1, so the noise is the same
    /// in every run.
    /// </summary>
    private static float Noise(int i) => (uint)(i * 2654435761) / (float)uint.MaxValue * 2 - 1;

    [Theory]
    [MemberData(nameof(Sounds))]
    public void What_is_packed_comes_out_as_it_was(string what, Func<int, float> sample, float most)
    {
        // Lengths below a block, of exactly one, and of two with a remainder.
        foreach (int frames in new[] { 1, 255, PackedSamples.Block, PackedSamples.Block * 2 + 777 })
        {
            float[] samples = [.. Enumerable.Range(0, frames * 2).Select(sample)];
            var packed = PackedSamples.Pack(samples);
            Assert.True(packed.ToArray().SequenceEqual(samples.Select(static value => (short)(value * short.MaxValue))), $"{what}, {frames} frames");
            // Four bytes a frame, two sides of 16 bits each. Short sounds are left out of the size
            // check.
            if (frames > PackedSamples.Block) Assert.InRange(packed.Size / (frames * 4f), 0, most);
        }
    }
}
