using System.Numerics;

namespace Gorvath.Engine;

/// <summary>
/// Linear prediction with Rice codes: samples in half their room, or less, without loss. Written is only by how much each
/// one misses what the samples before it let expect, and music misses by little. They are read a block at a time, while
/// they are heard.
/// </summary>
internal sealed class PackedSamples
{
    /// <summary>Frames that are read together; the last block may have fewer.</summary>
    public const int Block = 4096;

    /// <summary>So many values share a number of bits.</summary>
    private const int Group = 256;

    /// <summary>Expected is: silence, the sample before, the line or the curve through those before.</summary>
    private const int Orders = 4;

    private readonly byte[][] blocks;

    private PackedSamples(int frames)
    {
        Frames = frames;
        blocks = new byte[(frames + Block - 1) / Block][];
    }

    public int Frames { get; }

    public int Size => blocks.Sum(static block => block.Length);

    /// <param name="samples">Left and right in turn, from -1 to 1.</param>
    public static PackedSamples Pack(ReadOnlySpan<float> samples)
    {
        var packed = new PackedSamples(samples.Length / 2);
        Span<int> left = new int[Block], right = new int[Block], apart = new int[Block];
        var bits = new BitWriter();
        for (int i = 0; i < packed.blocks.Length; i++)
        {
            var part = samples[(i * Block * 2)..Math.Min((i + 1) * Block * 2, samples.Length)];
            int count = part.Length / 2;
            for (int k = 0; k < count; k++)
            {
                left[k] = (short)(part[k * 2] * short.MaxValue);
                right[k] = (short)(part[k * 2 + 1] * short.MaxValue);
                apart[k] = left[k] - right[k];
            }
            // Two of the three tell all: the third is left out, which is the one that misses most.
            var l = Expect(left[..count]);
            var r = Expect(right[..count]);
            var a = Expect(apart[..count]);
            int without = l.Missed > r.Missed ? l.Missed > a.Missed ? 0 : 2 : r.Missed > a.Missed ? 1 : 2;
            bits.Write((uint)without, 2);
            if (without != 0) Write(bits, left[..count], l.Order);
            if (without != 1) Write(bits, right[..count], r.Order);
            if (without != 2) Write(bits, apart[..count], a.Order);
            packed.blocks[i] = bits.Take();
        }
        return packed;
    }

    /// <summary>Reads a block, left and right in turn.</summary>
    public void Read(int block, Span<short> samples)
    {
        int count = Math.Min(Block, Frames - block * Block);
        Span<int> first = stackalloc int[count], second = stackalloc int[count];
        var bits = new BitReader(blocks[block]);
        int without = (int)bits.Read(2);
        Read(ref bits, first);
        Read(ref bits, second);
        for (int i = 0; i < count; i++)
        {
            samples[i * 2] = (short)(without == 0 ? first[i] + second[i] : first[i]);
            samples[i * 2 + 1] = (short)(without == 0 ? first[i] : without == 1 ? first[i] - second[i] : second[i]);
        }
    }

    public short[] ToArray()
    {
        short[] all = new short[Frames * 2];
        for (int i = 0; i < blocks.Length; i++) Read(i, all.AsSpan(i * Block * 2));
        return all;
    }

    /// <summary>Which order misses least, and by how much in all.</summary>
    private static (int Order, long Missed) Expect(ReadOnlySpan<int> values)
    {
        Span<long> missed = stackalloc long[Orders];
        int before = 0, line = 0, curve = 0;
        foreach (int value in values)
        {
            int first = value - before, second = first - line, third = second - curve;
            missed[0] += Math.Abs(value);
            missed[1] += Math.Abs(first);
            missed[2] += Math.Abs(second);
            missed[3] += Math.Abs(third);
            (before, line, curve) = (value, first, second);
        }
        int best = 0;
        for (int i = 1; i < Orders; i++) best = missed[i] < missed[best] ? i : best;
        return (best, missed[best]);
    }

    /// <summary>Changes the values to what they miss by.</summary>
    private static void Write(BitWriter bits, Span<int> values, int order)
    {
        for (int k = 1; k <= order; k++)
        {
            for (int i = values.Length - 1; i >= k; i--) values[i] -= values[i - 1];
        }
        bits.Write((uint)order, 2);
        for (int start = 0; start < values.Length; start += Group)
        {
            var group = values[start..Math.Min(start + Group, values.Length)];
            long sum = 0;
            foreach (int value in group) sum += Folded(value);
            int low = BitOperations.Log2((uint)(sum / group.Length) | 1);
            bits.Write((uint)low, 5);
            foreach (int value in group) bits.WriteRice(Folded(value), low);
        }
    }

    private static void Read(ref BitReader bits, scoped Span<int> values)
    {
        int order = (int)bits.Read(2);
        for (int start = 0; start < values.Length; start += Group)
        {
            var group = values[start..Math.Min(start + Group, values.Length)];
            int low = (int)bits.Read(5);
            foreach (ref int value in group)
            {
                uint folded = bits.ReadRice(low);
                value = (int)(folded >> 1) ^ -(int)(folded & 1);
            }
        }
        for (int k = order; k > 0; k--)
        {
            for (int i = k; i < values.Length; i++) values[i] += values[i - 1];
        }
    }

    /// <summary>Zigzag: 0, -1, 1, -2, 2 … as 0, 1, 2, 3, 4 …</summary>
    private static uint Folded(int value) => (uint)(value << 1 ^ value >> 31);
}
