using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Gorvath.Engine;

/// <summary>The walls around a sound: eight echoes that feed each other until they have faded.</summary>
internal sealed class Room
{
    private const int Lines = 8;

    /// <summary>A power of two above the longest echo.</summary>
    private const int Span = 4096;

    /// <summary>A short delay sets the walls apart from the sound.</summary>
    private const int Early = 790;

    /// <summary>Frames; without common factors, so that no two echoes fall together.</summary>
    private static readonly int[] Lengths = [1087, 1283, 1481, 1699, 1907, 2137, 2371, 2539];

    /// <summary>All eight lines side by side, one vector a frame.</summary>
    private readonly float[] lines = new float[Span * Lines];
    private readonly int[] lengths = new int[Lines];
    private readonly Vector256<float> keep;
    private readonly float[] early = new float[1024 * 2];
    private Vector256<float> soft;
    private int now;

    /// <param name="seconds">Until the sound has faded away.</param>
    public Room(float seconds)
    {
        float scale = Math.Clamp(0.45f + 0.35f * seconds, 0.5f, 1.6f);
        Span<float> factors = stackalloc float[Lines];
        for (int i = 0; i < Lines; i++)
        {
            lengths[i] = (int)(Lengths[i] * scale);
            factors[i] = MathF.Pow(0.001f, lengths[i] / (seconds * Sound.Rate));
        }
        keep = Vector256.Create<float>(factors);
    }

    /// <summary>Adds the echo to the frames themselves.</summary>
    /// <param name="wet">The share of the echo; 0 only lets it run on, to fill the room before a loop begins.</param>
    public void Run(Span<float> frames, float wet)
    {
        // Which ear feeds which line, and which line is heard by which ear.
        var fromLeft = Vector256.Create(0.5f, 0, -0.5f, 0, 0.5f, 0, -0.5f, 0);
        var fromRight = Vector256.Create(0, 0.5f, 0, -0.5f, 0, 0.5f, 0, -0.5f);
        var toLeft = wet * Vector256.Create(1, 0.3f, 1, 0, -1, -0.3f, -1, 0);
        var toRight = wet * Vector256.Create(0, 1, 0.3f, 1, 0, -1, -0.3f, -1);
        int l0 = lengths[0], l1 = lengths[1], l2 = lengths[2], l3 = lengths[3], l4 = lengths[4], l5 = lengths[5], l6 = lengths[6], l7 = lengths[7];
        ref float line = ref MemoryMarshal.GetArrayDataReference(lines);
        for (int i = 0; i + 1 < frames.Length; i += 2)
        {
            float left = early[(now - Early & 1023) * 2], right = early[(now - Early & 1023) * 2 + 1];
            early[(now & 1023) * 2] = frames[i];
            early[(now & 1023) * 2 + 1] = frames[i + 1];

            var heard = Vector256.Create(
                At(ref line, now - l0, 0), At(ref line, now - l1, 1), At(ref line, now - l2, 2), At(ref line, now - l3, 3),
                At(ref line, now - l4, 4), At(ref line, now - l5, 5), At(ref line, now - l6, 6), At(ref line, now - l7, 7));
            soft += 0.65f * (heard - soft); // stone swallows the highs first
            var tap = soft * keep;
            // Each line takes what all others gave back: the energy stays, the pattern never repeats.
            var next = tap - Vector256.Create(Vector256.Sum(tap) * (2f / Lines)) + left * fromLeft + right * fromRight;
            next.StoreUnsafe(ref line, (nuint)((now & Span - 1) * Lines));
            frames[i] += Vector256.Dot(tap, toLeft);
            frames[i + 1] += Vector256.Dot(tap, toRight);
            now++;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float At(ref float line, int frame, int lane) => Unsafe.Add(ref line, (frame & Span - 1) * Lines + lane);
}
