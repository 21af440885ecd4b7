using System.Buffers.Binary;
using System.Numerics;

namespace Gorvath.Engine;

/// <summary>Reads what a <see cref="BitWriter"/> wrote.</summary>
internal ref struct BitReader(ReadOnlySpan<byte> bytes)
{
    /// <summary>Eight bytes are looked at together, so some must follow the last number.</summary>
    public const int Beyond = 8;

    private readonly ReadOnlySpan<byte> bytes = bytes;
    private int at;

    private readonly ulong Next => BinaryPrimitives.ReadUInt64BigEndian(bytes[(at >> 3)..]) << (at & 7);

    /// <summary>Shifted in two steps: 64 at once would be none.</summary>
    public uint Read(int count)
    {
        uint value = (uint)(Next >> 1 >> (63 - count));
        at += count;
        return value;
    }

    public uint ReadRice(int low)
    {
        uint high = 0;
        ulong next = Next;
        for (; next >> 32 == 0; next = Next)
        {
            high += 32;
            at += 32;
        }
        int zeros = BitOperations.LeadingZeroCount(next);
        at += zeros + 1 + low;
        return ((high + (uint)zeros) << low) | (uint)(next << (zeros + 1) >> 1 >> (63 - low));
    }
}
