/*
 * Scrambles and restores bytes in blocks of eight. Encrypt and Decrypt share one path: RoundKeys
 * makes sixteen round keys of the key, and Work sends a block through sixteen rounds of Mix
 * between two reorderings. The directions differ in the order of the round keys and in how blocks
 * are chained. The orders and boxes are turned into lookup tables once, when the class is first
 * used; after that nothing shared changes, so calls don't influence each other.
 */
using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Gorvath;

/// <summary>
/// DES in CBC mode with PKCS#7 padding. It keeps a curious hand off the saves; it protects no secret. Written here because
/// not every system's own library still offers it.
/// </summary>
public static class DesCipher
{
    private const int BlockSize = 8;

    private static readonly byte[] InitialOrder =
    [
        58, 50, 42, 34, 26, 18, 10, 2, 60, 52, 44, 36, 28, 20, 12, 4, 62, 54, 46, 38, 30, 22, 14, 6, 64, 56, 48, 40, 32, 24, 16, 8,
        57, 49, 41, 33, 25, 17, 9, 1, 59, 51, 43, 35, 27, 19, 11, 3, 61, 53, 45, 37, 29, 21, 13, 5, 63, 55, 47, 39, 31, 23, 15, 7,
    ];

    private static readonly byte[] FinalOrder =
    [
        40, 8, 48, 16, 56, 24, 64, 32, 39, 7, 47, 15, 55, 23, 63, 31, 38, 6, 46, 14, 54, 22, 62, 30, 37, 5, 45, 13, 53, 21, 61, 29,
        36, 4, 44, 12, 52, 20, 60, 28, 35, 3, 43, 11, 51, 19, 59, 27, 34, 2, 42, 10, 50, 18, 58, 26, 33, 1, 41, 9, 49, 17, 57, 25,
    ];

    /// <summary>
    /// Picks 56 of the 64 key bits. Places 8, 16 and so on up to 64 are missing, so the lowest bit
    /// of each key byte has no effect.
    /// </summary>
    private static readonly byte[] KeyOrder =
    [
        57, 49, 41, 33, 25, 17, 9, 1, 58, 50, 42, 34, 26, 18, 10, 2, 59, 51, 43, 35, 27, 19, 11, 3, 60, 52, 44, 36,
        63, 55, 47, 39, 31, 23, 15, 7, 62, 54, 46, 38, 30, 22, 14, 6, 61, 53, 45, 37, 29, 21, 13, 5, 28, 20, 12, 4,
    ];

    private static readonly byte[] RoundKeyOrder =
    [
        14, 17, 11, 24, 1, 5, 3, 28, 15, 6, 21, 10, 23, 19, 12, 4, 26, 8, 16, 7, 27, 20, 13, 2,
        41, 52, 31, 37, 47, 55, 30, 40, 51, 45, 33, 48, 44, 49, 39, 56, 34, 53, 46, 42, 50, 36, 29, 32,
    ];

    private static readonly byte[] RoundOrder =
        [16, 7, 20, 21, 29, 12, 28, 17, 1, 15, 23, 26, 5, 18, 31, 10, 2, 8, 24, 14, 32, 27, 3, 9, 19, 13, 30, 6, 22, 11, 4, 25];

    /// <summary>
    /// The shifts add up to 28, the width of a half, so after the last round both halves are back
    /// where they began.
    /// </summary>
    private static readonly byte[] KeyShifts = [1, 1, 2, 2, 2, 2, 2, 2, 1, 2, 2, 2, 2, 2, 2, 1];

    /// <summary>
    /// One string for each box: four rows of sixteen hexadecimal digits, written one after another.
    /// </summary>
    private static readonly string[] Boxes =
    [
        "E4D12FB83A6C59070F74E2D1A6CB953841E8D62BFC973A50FC8249175B3EA06D",
        "F18E6B34972DC05A3D47F28EC01A69B50E7BA4D158C6932FD8A13F42B67C05E9",
        "A09E63F51DC7B428D709346A285ECBF1D6498F30B12C5AE71AD069874FE3B52C",
        "7DE3069A1285BC4FD8B56F03472C1AE9A690CB7DF13E52843F06A1D8945BC72E",
        "2C417AB6853FD0E9EB2C47D150FA3986421BAD78F9C5630EB8C71E2D6F09A453",
        "C1AF92680D34E75BAF427C9561DE0B389EF528C3704A1DB6432C95FABE17608D",
        "4B2EF08D3C975A61D0B7491AE35C2F8614BDC37EAF6805926BD814A7950FE23C",
        "D2846FB1A93E50C71FD8A374C56B0E927B419CE206ADF35821E74A8DFC90356B",
    ];

    /// <summary>
    /// These tables are computed from the arrays above. Static fields are set in the order they are
    /// written, so they have to stay below them.
    /// </summary>
    private static readonly ulong[] Initial = Spread(InitialOrder);
    private static readonly ulong[] Final = Spread(FinalOrder);
    private static readonly uint[] Mixed = MixBoxes();

    public static byte[] Encrypt(ReadOnlySpan<byte> plain, ReadOnlySpan<byte> key, ReadOnlySpan<byte> vector)
    {
        // Between 1 and 8, never 0: 13 bytes get 3 more, and 16 bytes get a whole block of 8. So
        // Decrypt can rely on the last byte to tell the padding.
        int padding = BlockSize - plain.Length % BlockSize;
        byte[] result = new byte[plain.Length + padding];
        plain.CopyTo(result);
        result.AsSpan(plain.Length).Fill((byte)padding);
        ulong[] keys = RoundKeys(key);
        // Takes the first eight bytes of the vector; a shorter one throws.
        ulong previous = BinaryPrimitives.ReadUInt64BigEndian(vector);
        for (int i = 0; i < result.Length; i += BlockSize)
        {
            var block = result.AsSpan(i, BlockSize);
            // Mixing in the previous scrambled block makes equal blocks come out differently, and
            // forces the blocks to be handled in order.
            previous = Work(BinaryPrimitives.ReadUInt64BigEndian(block) ^ previous, keys, isReverse: false);
            BinaryPrimitives.WriteUInt64BigEndian(block, previous);
        }
        return result;
    }

    /// <summary>Damaged data, another key or another vector are an error, if the padding shows it.</summary>
    public static byte[] Decrypt(ReadOnlySpan<byte> scrambled, ReadOnlySpan<byte> key, ReadOnlySpan<byte> vector)
    {
        if (scrambled.Length == 0 || scrambled.Length % BlockSize != 0) throw new InvalidDataException("the length of scrambled data is wrong");
        byte[] result = new byte[scrambled.Length];
        ulong[] keys = RoundKeys(key);
        ulong previous = BinaryPrimitives.ReadUInt64BigEndian(vector);
        for (int i = 0; i < result.Length; i += BlockSize)
        {
            ulong block = BinaryPrimitives.ReadUInt64BigEndian(scrambled[i..]);
            BinaryPrimitives.WriteUInt64BigEndian(result.AsSpan(i), Work(block, keys, isReverse: true) ^ previous);
            // The next block needs the scrambled form of this one, not the restored one.
            previous = block;
        }
        int padding = result[^1];
        // The range is tested first, because a last byte above 8 could put the start of the slice
        // before the array.
        bool isWhole = padding is > 0 and <= BlockSize && !result.AsSpan(result.Length - padding).ContainsAnyExcept((byte)padding);
        if (!isWhole) throw new InvalidDataException("the padding of scrambled data is wrong");
        return result[..^padding];
    }

    /// <summary>
    /// The same steps scramble and restore; taking the round keys from last to first undoes the
    /// rounds.
    /// </summary>
    private static ulong Work(ulong block, ulong[] keys, bool isReverse)
    {
        block = Reorder(block, Initial);
        uint left = (uint)(block >> 32), right = (uint)block;
        for (int round = 0; round < keys.Length; round++) (left, right) = (right, left ^ Mix(right, keys[isReverse ? keys.Length - 1 - round : round]));
        // The last round has swapped the halves once more than the method wants, so right goes on
        // top. Without this, the reversed keys would not undo the rounds.
        return Reorder((ulong)right << 32 | left, Final);
    }

    /// <summary>
    /// Eight groups of six neighbouring bits, each through its own box. Groups overlap by two bits, so the even and the odd ones
    /// are turned until each ends with a byte.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Mix(uint half, ulong key)
    {
        // RoundKeys lays out its keys in the same way: groups 0, 2, 4 and 6 in the upper half, the
        // odd ones in the lower.
        uint even = BitOperations.RotateRight(half, 3) ^ (uint)(key >> 32);
        uint odd = BitOperations.RotateLeft(half, 1) ^ (uint)key;
        return Mixed[even >> 24 & 63] | Mixed[64 + (odd >> 24 & 63)] | Mixed[128 + (even >> 16 & 63)] | Mixed[192 + (odd >> 16 & 63)]
            | Mixed[256 + (even >> 8 & 63)] | Mixed[320 + (odd >> 8 & 63)] | Mixed[384 + (even & 63)] | Mixed[448 + (odd & 63)];
    }

    private static ulong[] RoundKeys(ReadOnlySpan<byte> key)
    {
        if (key.Length != BlockSize) throw new ArgumentException("the key is not 8 bytes long");
        const uint halfMask = 0xfffffff;
        // The 56 picked bits are split into two halves of 28, which are turned separately.
        ulong ordered = Pick(BinaryPrimitives.ReadUInt64BigEndian(key), 64, KeyOrder);
        uint left = (uint)(ordered >> 28), right = (uint)ordered & halfMask;
        ulong[] keys = new ulong[KeyShifts.Length];
        for (int round = 0; round < keys.Length; round++)
        {
            int shift = KeyShifts[round];
            // A turn within 28 bits: what leaves at the top comes back at the bottom, and the mask
            // removes the rest.
            left = (left << shift | left >> (28 - shift)) & halfMask;
            right = (right << shift | right >> (28 - shift)) & halfMask;
            ulong groups = Pick((ulong)left << 28 | right, 56, RoundKeyOrder);
            // Puts each group of six bits into the byte where Mix expects it. Box 3, for instance,
            // is taken from groups >> 24 and moved up by 56 - 32 - 8 = 16, to meet odd >> 16.
            for (int box = 0; box < 8; box++) keys[round] |= (groups >> (42 - 6 * box) & 63) << (56 - 32 * (box & 1) - 8 * (box >> 1));
        }
        return keys;
    }

    /// <summary>The bits of a value in another order; orders count them from 1 at the top.</summary>
    private static ulong Pick(ulong value, int bits, byte[] order)
    {
        ulong result = 0;
        // The first place of the order ends up on top, and the result is as wide as the order is
        // long. With 64 bits, place 58 is read by a shift of 6.
        foreach (byte place in order) result = result << 1 | value >> (bits - place) & 1;
        return result;
    }

    /// <summary>What each value of each byte adds to the reordered block.</summary>
    private static ulong[] Spread(byte[] order)
    {
        ulong[] table = new ulong[8 * 256];
        // The upper part of i is the byte's position from the top, the lower its value: i = 515
        // means value 3 in byte 2, so 3 << 40.
        for (int i = 0; i < table.Length; i++) table[i] = Pick((ulong)(i & 255) << (56 - 8 * (i >> 8)), 64, order);
        return table;
    }

    private static ulong Reorder(ulong block, ulong[] table)
    {
        ulong result = 0;
        // A reordering moves bits without mixing them, so the shares of the eight bytes never
        // overlap and can be joined with "or".
        for (int i = 0; i < 8; i++) result |= table[i << 8 | (int)(block >> (56 - 8 * i) & 255)];
        return result;
    }

    private static uint[] MixBoxes()
    {
        uint[] mixed = new uint[8 * 64];
        for (int i = 0; i < mixed.Length; i++)
        {
            // The outer two of the six bits choose the row, the inner four the column: six = 27,
            // or 011011, gives row 1 and column 13, so digit 29.
            int box = i >> 6, six = i & 63, row = six >> 4 & 2 | six & 1, column = six >> 1 & 15;
            uint value = Convert.ToUInt32(Boxes[box][row * 16 + column].ToString(), 16);
            // The digit goes to its box's place, box 0 on top, and is reordered now, so that Mix
            // needs no reordering of its own.
            mixed[i] = (uint)Pick((ulong)value << (28 - 4 * box), 32, RoundOrder);
        }
        return mixed;
    }
}
