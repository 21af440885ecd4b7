using System.Globalization;
using System.Text;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Gorvath.Engine;

/// <summary>The glyphs of a text and the places of its characters on one endless line, for every size.</summary>
internal sealed class ShapedText
{
    private static readonly RecentCache<(string Text, FontRole Role, bool IsJapanese), ShapedText> Recent = new(1000, static key => new(key.Text, key.Role));
    private static readonly Buffer Shaping = new();

    private readonly List<Glyph> glyphs = [];
    private readonly bool[] isInner;

    private ShapedText(string text, FontRole role)
    {
        Edges = new float[text.Length + 1];
        isInner = new bool[text.Length + 1];
        var chain = Fonts.Of(role);
        bool isWide = text.AsSpan().IndexOfAnyInRange('\u2e80', '\uffef') >= 0;
        int start = 0;
        FontLink? link = null;
        for (int i = 0, length; i < text.Length; i += length)
        {
            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out length);
            if (rune.Value < ' ') // a line break is no glyph
            {
                Add(text, start, i, link);
                (start, link) = (i + length, null);
                Edges[i + length] = Edges[i];
                continue;
            }
            if (link != null && Follows(rune)) continue;
            var next = isWide && IsShared(text, i) ? chain.Wide : chain.For(rune.Value);
            if (next == link) continue;
            Add(text, start, i, link);
            (start, link) = (i, next);
        }
        Add(text, start, text.Length, link);
    }

    public IReadOnlyList<Glyph> Glyphs => glyphs;

    /// <summary>Left edge of each character in shares of the size, and behind them the end of the text.</summary>
    public float[] Edges { get; }

    /// <summary>Whether the text can be cut before this place: not inside a letter with its accent.</summary>
    public bool IsEdge(int index) => !isInner[index];

    public static ShapedText Of(string text, FontRole role) => Recent[(text, role, Fonts.IsJapanese)];

    /// <summary>Accents stay in the font of their letter.</summary>
    private static bool Follows(Rune rune) => Rune.GetUnicodeCategory(rune) is
        UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark or UnicodeCategory.Format;

    /// <summary>Marks that Latin and Chinese write with the same character, but not with the same width; an apostrophe is Latin.</summary>
    private static bool IsShared(string text, int index) =>
        text[index] is '“' or '”' or '‘' or '…' or '—' or '·' || (text[index] == '’' && (index == 0 || !char.IsAsciiLetter(text[index - 1])));

    private void Add(string text, int start, int end, FontLink? link)
    {
        if (link is null || start == end) return;
        if (link.Features is null) SetSideBySide(text, start, end, link);
        else Shape(text, start, end, link);
    }

    private void SetSideBySide(string text, int start, int end, FontLink link)
    {
        var ruler = link.File.Ruler;
        float x = Edges[start];
        for (int i = start, length; i < end; i += length)
        {
            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out length);
            ushort id = ruler.GetGlyph(rune.Value);
            glyphs.Add(new Glyph(id, link, i, 0, 0));
            x += ruler.GetGlyphWidths([id])[0] / FontFile.RulerSize * link.Scale;
            End(i, i + length, x);
        }
    }

    private void Shape(string text, int start, int end, FontLink link)
    {
        Shaping.ClearContents();
        Shaping.AddUtf16(text, start, end - start);
        Shaping.GuessSegmentProperties();
        Shaping.Direction = Direction.LeftToRight;
        link.File.Shaper.Shape(Shaping, link.Features);
        var infos = Shaping.GetGlyphInfoSpan();
        var places = Shaping.GetGlyphPositionSpan();
        float unit = link.Scale / FontFile.ShaperSize, left = Edges[start], x = left;
        for (int i = 0; i < infos.Length; i++)
        {
            int index = (int)infos[i].Cluster;
            glyphs.Add(new Glyph((ushort)infos[i].Codepoint, link, index, x - left + places[i].XOffset * unit, -places[i].YOffset * unit));
            x += places[i].XAdvance * unit;
            int next = i + 1 < infos.Length ? (int)infos[i + 1].Cluster : end;
            if (next == index) continue;
            End(index, next, x);
            left = x;
        }
    }

    /// <summary>A character, of one or more code units, ends at x.</summary>
    private void End(int start, int end, float x)
    {
        for (int i = start + 1; i <= end; i++) Edges[i] = x;
        for (int i = start + 1; i < end; i++) isInner[i] = true;
    }
}
