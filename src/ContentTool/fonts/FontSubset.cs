/*
 * Builds a smaller font in memory. The constructor splits the font into its tables, Cut chooses
 * glyphs by character and rewrites the tables that depend on glyph numbers, and Join lays the kept
 * tables out again with new checksums. Glyphs are renumbered in the order in which they are first
 * asked for, so the numbering must be complete before outlines and widths are cut. Numbers in the
 * file are big-endian, which the four small helpers at the end take care of.
 */
using System.Buffers.Binary;
using System.Numerics;
using System.Text;

namespace Gorvath.ContentTool;

/// <summary>
/// Cuts a TrueType font down to some characters: of the 30,000 of the Chinese one the game writes a few hundred. Rules for
/// joining and kerning go too, since the game sets these characters side by side.
/// </summary>
internal sealed class FontSubset
{
    private const int DirectoryStart = 12, EntrySize = 16;

    /// <summary>
    /// Tables that are not named here are dropped by Join. The names stand in byte order, capitals
    /// first, because the table directory has to be sorted by tag.
    /// </summary>
    private static readonly string[] Kept = ["OS/2", "cmap", "glyf", "head", "hhea", "hmtx", "loca", "maxp", "name", "post"];

    /// <summary>
    /// Each table is a copy of its slice, so the steps can change it in place and leave the
    /// caller's font as it was.
    /// </summary>
    private readonly Dictionary<string, byte[]> tables = [];
    private readonly List<int> glyphs = [0]; // the old number of each new glyph; 0 is the box of an unknown character
    /// <summary>
    /// The way back from an old number to the new one: numbers[glyphs[n]] is n.
    /// </summary>
    private readonly Dictionary<int, int> numbers = new() { [0] = 0 };

    private FontSubset(byte[] font)
    {
        for (int i = 0; i < Short(font, 4); i++)
        {
            // An entry of 16 bytes holds the tag, a checksum, the start at 8 and the length at 12.
            int entry = DirectoryStart + EntrySize * i, start = Long(font, entry + 8);
            tables[Encoding.ASCII.GetString(font, entry, 4)] = font[start..(start + Long(font, entry + 12))];
        }
    }

    public static byte[] Make(byte[] font, IReadOnlySet<int> characters) => new FontSubset(font).Cut(characters);

    private byte[] Cut(IReadOnlySet<int> characters)
    {
        // ToList runs the query here, and with it Number, which fills the list of glyphs that the
        // next steps walk through. The pairs stay in the order of characters, which the new map
        // needs.
        var map = Characters().Where(pair => characters.Contains(pair.Character)).Select(pair => (pair.Character, Glyph: Number(pair.Glyph))).ToList();
        CutGlyphs();
        CutWidths();
        tables["cmap"] = MakeMap(map);
        // The glyph count of maxp and the count of full width entries in hhea. The second may
        // change only after CutWidths, which still reads the old one.
        PutShort(tables["maxp"], 4, glyphs.Count);
        PutShort(tables["hhea"], 34, glyphs.Count);
        return Join();
    }

    /// <summary>
    /// Characters that share an old glyph also share the new one.
    /// </summary>
    private int Number(int glyph)
    {
        if (numbers.TryGetValue(glyph, out int number)) return number;
        glyphs.Add(glyph);
        return numbers[glyph] = glyphs.Count - 1;
    }

    /// <summary>The pairs of the table's segments with 32 bits, which all large fonts have, in the order of characters.</summary>
    private IEnumerable<(int Character, int Glyph)> Characters()
    {
        byte[] map = tables["cmap"];
        // The table lists its segments from byte 4 on in entries of 8 bytes, whose last four are
        // the offset; the one of format 12 is taken, and a font without it ends in an exception.
        int segments = Enumerable.Range(0, Short(map, 2)).Select(i => Long(map, 8 + 8 * i)).First(at => Short(map, at) == 12);
        for (int i = 0; i < Long(map, segments + 12); i++)
        {
            int group = segments + 16 + 12 * i, first = Long(map, group), last = Long(map, group + 4);
            // A group is first character, last character and glyph of the first: 65, 67, 10 gives
            // (65, 10), (66, 11), (67, 12).
            for (int character = first; character <= last; character++) yield return (character, Long(map, group + 8) + character - first);
        }
    }

    private void CutGlyphs()
    {
        byte[] places = tables["loca"], outlines = tables["glyf"];
        bool isLong = Short(tables["head"], 50) == 1;
        // The short form of loca stores half of each offset, hence the factor 2.
        int Place(int glyph) => isLong ? Long(places, 4 * glyph) : 2 * Short(places, 2 * glyph);

        using var cut = new MemoryStream();
        var starts = new List<int>();
        foreach (int glyph in glyphs)
        {
            starts.Add((int)cut.Position);
            // An outline ends where that of the next old glyph starts; for a blank such as the
            // space both are equal and nothing is copied.
            byte[] outline = outlines[Place(glyph)..Place(glyph + 1)];
            // An outline begins with a signed count of contours, and a negative one, with its
            // first byte above 127, marks a glyph made of others. Those are named by old numbers,
            // which would be wrong after the cut.
            if (outline.Length > 0 && outline[0] > 127) throw new NotSupportedException("the font composes its glyphs of others, which would have to be kept");
            cut.Write(outline);
            while (cut.Position % 4 != 0) cut.WriteByte(0);
        }
        // One entry more than there are glyphs, since the end of the last outline is read from it.
        starts.Add((int)cut.Position);
        tables["glyf"] = cut.ToArray();
        tables["loca"] = new byte[4 * starts.Count];
        for (int i = 0; i < starts.Count; i++) PutLong(tables["loca"], 4 * i, (uint)starts[i]);
        // Says that loca now holds full offsets of four bytes; isLong has been read before that.
        PutShort(tables["head"], 50, 1);
    }

    /// <summary>Glyphs behind the last full entry share its width and have only a bearing of their own.</summary>
    private void CutWidths()
    {
        byte[] old = tables["hmtx"], cut = new byte[4 * glyphs.Count];
        int full = Short(tables["hhea"], 34);
        for (int i = 0; i < glyphs.Count; i++)
        {
            int glyph = glyphs[i];
            // With 3 full entries, old glyph 5 takes its width from entry 2 at byte 8 and its
            // bearing from byte 12 + 2 * 2 = 16.
            PutShort(cut, 4 * i, Short(old, 4 * Math.Min(glyph, full - 1)));
            PutShort(cut, 4 * i + 2, Short(old, glyph < full ? 4 * glyph + 2 : 4 * full + 2 * (glyph - full)));
        }
        tables["hmtx"] = cut;
    }

    private static byte[] MakeMap(List<(int Character, int Glyph)> pairs)
    {
        // Four bytes of table header and one segment entry of eight; the only segment starts right
        // behind them.
        const int head = 12;
        byte[] map = new byte[head + 16 + 12 * pairs.Count];
        PutShort(map, 2, 1);
        PutShort(map, 4, 3); // Unicode, all planes
        PutShort(map, 6, 10);
        PutLong(map, 8, head);
        PutShort(map, head, 12);
        PutLong(map, head + 4, (uint)(map.Length - head));
        PutLong(map, head + 12, (uint)pairs.Count);
        for (int i = 0; i < pairs.Count; i++)
        {
            // Each character is a group of its own, with first and last alike, so neighbours need
            // not have neighbouring glyphs.
            int group = head + 16 + 12 * i;
            PutLong(map, group, (uint)pairs[i].Character);
            PutLong(map, group + 4, (uint)pairs[i].Character);
            PutLong(map, group + 8, (uint)pairs[i].Glyph);
        }
        return map;
    }

    private byte[] Join()
    {
        string[] names = [.. Kept.Where(tables.ContainsKey)];
        // The checksum of the whole font is kept in this field and must count as zero while the
        // sums are made.
        PutLong(tables["head"], 8, 0);
        int start = DirectoryStart + EntrySize * names.Length;
        byte[] font = new byte[start + names.Sum(name => Padded(tables[name].Length))];
        // The three search fields rest on the largest power of two within the count: 10 tables
        // give power 3, 16 << 3 = 128 and a rest of 160 - 128 = 32.
        int power = BitOperations.Log2((uint)names.Length);
        PutLong(font, 0, 0x10000);
        PutShort(font, 4, names.Length);
        PutShort(font, 6, EntrySize << power);
        PutShort(font, 8, power);
        PutShort(font, 10, EntrySize * names.Length - (EntrySize << power));
        int head = 0;
        for (int i = 0; i < names.Length; i++)
        {
            byte[] table = tables[names[i]];
            table.CopyTo(font, start);
            int entry = DirectoryStart + EntrySize * i;
            Encoding.ASCII.GetBytes(names[i], font.AsSpan(entry));
            // The sum covers the padding too, which is still zero in the new array.
            PutLong(font, entry + 4, Sum(font.AsSpan(start, Padded(table.Length))));
            PutLong(font, entry + 8, (uint)start);
            PutLong(font, entry + 12, (uint)table.Length);
            if (names[i] == "head") head = start;
            start += Padded(table.Length);
        }
        // Makes the sum over the finished file 0xb1b0afba, as the format asks. It has to be the
        // last change to the bytes.
        PutLong(font, head + 8, 0xb1b0afba - Sum(font));
        return font;
    }

    /// <summary>
    /// Rounds up to a multiple of four: 5 becomes 8, and 8 stays 8.
    /// </summary>
    private static int Padded(int length) => (length + 3) & ~3;

    /// <summary>
    /// The length must be a multiple of four, or the last read runs out of bytes.
    /// </summary>
    private static uint Sum(ReadOnlySpan<byte> data)
    {
        uint sum = 0;
        for (int i = 0; i < data.Length; i += 4) sum += BinaryPrimitives.ReadUInt32BigEndian(data[i..]);
        return sum;
    }

    private static int Short(byte[] data, int at) => BinaryPrimitives.ReadUInt16BigEndian(data.AsSpan(at));

    private static int Long(byte[] data, int at) => BinaryPrimitives.ReadInt32BigEndian(data.AsSpan(at));

    private static void PutShort(byte[] data, int at, int value) => BinaryPrimitives.WriteUInt16BigEndian(data.AsSpan(at), (ushort)value);

    private static void PutLong(byte[] data, int at, uint value) => BinaryPrimitives.WriteUInt32BigEndian(data.AsSpan(at), value);
}
