using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>
/// A text whose letters have their places. All measures are known without drawing, in canvas units from the upper
/// left corner of the text's place, y downward. It never changes: a new text is a new layout.
/// </summary>
public sealed class TextLayout
{
    private const float LeastSize = 6; // smaller letters can't be read
    private const string Ellipsis = "…";

    private static readonly SKTextBlobBuilder Builder = new();
    private static readonly List<ushort> Ids = [];
    private static readonly List<SKPoint> Points = [];
    private static readonly SKPaint Fill = new() { IsAntialias = true };
    private static readonly SKPaint Stroke = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };

    private readonly ColorMarks marks;
    private readonly ShapedText shaped;
    private readonly List<TextLine> lines = [];
    private readonly float capHeight;
    private readonly float tracking; // in shares of the size, like the edges
    private readonly float[] edges;
    private readonly int fitting;

    private readonly List<(SKTextBlob Blob, Color? Color)> pieces = [];
    private int drawnCount = -1;
    private (TextLook Look, SKShader Shader)? gradient;

    public TextLayout(string source, TextStyle style)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(style.Size);
        Style = style;
        marks = new ColorMarks(source, style.HasMarks);
        shaped = ShapedText.Of(Text, style.Role);
        capHeight = Fonts.Of(style.Role).CapHeight;
        tracking = style.Tracking / style.Size;
        edges = tracking == 0 ? shaped.Edges : Spread(shaped, tracking);
        Size = style.Size;
        bool isWhole = Wrap();
        if (style.Fit == TextFit.Shrink)
        {
            while ((!isWhole || lines.Count > Room) && Size > LeastSize)
            {
                Size = MathF.Max(Size * 0.96f, LeastSize);
                isWhole = Wrap();
            }
        }
        fitting = Text.Length;
        if (lines.Count > Room) fitting = Cut();
        Place();
    }

    public TextStyle Style { get; }

    /// <summary>What can be read, without colour marks. All indices count its characters.</summary>
    public string Text => marks.Text;

    /// <summary>Of the letters; smaller than the style's when they had to shrink.</summary>
    public float Size { get; }

    public float LineHeight => Size * 1.2f;

    /// <summary>Of the longest line.</summary>
    public float Width { get; private set; }

    public float Height => lines.Count * Pitch - Gap;

    public IReadOnlyList<TextLine> Lines => lines;

    /// <summary>Whether a part of the text is missing.</summary>
    public bool IsCut => fitting < Text.Length;

    /// <summary>The part of the source, marks included, that has room; the whole source when nothing is cut.</summary>
    public string FittingText => marks.SourceUpTo(fitting);

    /// <summary>A text that is cut ends with two dots in place of its last two characters that have room.</summary>
    public string FittingTextWithDots => IsCut ? marks.SourceUpTo(Math.Max(fitting - 2, 0)) + ".." : marks.Source;

    /// <summary>Upper left corner of a character's place; behind the last one stands the end of the text.</summary>
    public Vector2 PlaceOf(int index)
    {
        if (IsCut) index = Math.Min(index, lines[^1].End);
        int row = lines.Count - 1;
        while (row > 0 && lines[row].Start > index) row--;
        return new Vector2(PlaceIn(lines[row], index), row * Pitch);
    }

    /// <summary>The gap between characters that is nearest to a point, as the index of the character behind it.</summary>
    public int IndexAt(Vector2 point)
    {
        int row = Math.Clamp((int)(point.Y / Pitch), 0, lines.Count - 1);
        var line = lines[row];
        int nearest = line.Start;
        for (int i = line.Start; i <= line.End; i++)
        {
            if (shaped.IsEdge(i) && MathF.Abs(PlaceIn(line, i) - point.X) < MathF.Abs(PlaceIn(line, nearest) - point.X)) nearest = i;
        }
        return nearest;
    }

    /// <summary>Draws the text, or only its first characters, at a place in the canvas's own units.</summary>
    public void Draw(SKCanvas canvas, float x, float y, TextLook? look = null, float alpha = 1, int shownCount = int.MaxValue)
    {
        look ??= TextLook.Default;
        shownCount = Math.Clamp(shownCount, 0, Text.Length);
        if (shownCount != drawnCount) Build(shownCount);
        if (pieces.Count == 0 || alpha <= 0) return;
        int before = canvas.Save();
        canvas.Translate(x, y);
        if (alpha < 1 && (look.Outline > 0 || look.Shadow != Vector2.Zero))
        {
            // Faded letters would let their own outline shine through: all of it fades as one.
            Fill.Color = SKColors.Black.WithAlpha((byte)(alpha * 255));
            canvas.SaveLayer(Reach(look), Fill);
            alpha = 1;
        }
        if (look.Shadow != Vector2.Zero) DrawBelow(canvas, look.Shadow.X, -look.Shadow.Y, look.ShadowColor, look.Outline, alpha, true);
        if (look.Outline > 0) DrawBelow(canvas, 0, 0, look.OutlineColor, look.Outline, alpha, false);
        foreach (var (blob, mark) in pieces)
        {
            Fill.Color = ToSkia(mark ?? look.Color, mark is null ? alpha : alpha * look.Color.Alpha);
            if (mark is null && look.BottomColor != null) Fill.Shader = GradientOf(look);
            canvas.DrawText(blob, 0, 0, Fill);
            Fill.Shader = null;
        }
        canvas.RestoreToCount(before);
    }

    private float Gap => Style.LineGap * Size / Style.Size;

    private float Pitch => LineHeight + Gap;

    /// <summary>In shares of the size.</summary>
    private float Limit => Style.Fit == TextFit.Free || Style.Width <= 0 ? float.PositiveInfinity : Style.Width / Size + 0.001f;

    /// <summary>How many lines have room. The space above the capitals may be missing.</summary>
    private int Room
    {
        get
        {
            int room = Style.MaxLines > 0 ? Style.MaxLines : int.MaxValue;
            if (Style.Fit < TextFit.Shrink || Style.Height <= 0) return room;
            return Math.Clamp((int)((Style.Height + Gap + LineHeight - Size) / Pitch + 0.001f), 1, room);
        }
    }

    private static float[] Spread(ShapedText shaped, float tracking)
    {
        var edges = new float[shaped.Edges.Length];
        float added = 0;
        for (int i = 1; i < edges.Length; i++)
        {
            if (shaped.IsEdge(i)) added += tracking;
            edges[i] = shaped.Edges[i] + added;
        }
        return edges;
    }

    private float PlaceIn(TextLine line, int index) => line.X + (edges[index] - edges[line.Start]) * Size;

    /// <summary>In shares of the size, without the tracking behind the last character.</summary>
    private float Measure(int start, int end) => end <= start ? 0 : edges[end] - edges[start] - tracking;

    /// <summary>Finds the lines; false when a word had to be broken.</summary>
    private bool Wrap()
    {
        lines.Clear();
        bool isWhole = true;
        for (int start = 0; start <= Text.Length;)
        {
            int end = Text.IndexOf('\n', start);
            if (end < 0) end = Text.Length;
            int first = lines.Count;
            isWhole &= WrapTo(start, end, Limit, 0);
            if (lines.Count > first + 1 && Text.AsSpan(start, end - start).ContainsAnyInRange('\u2e80', '\uffef')) Refine(start, end, first);
            start = end + 1;
        }
        return isWhole;
    }

    private bool WrapTo(int start, int end, float limit, float slack)
    {
        bool isWhole = true;
        while (Measure(start, end) > limit)
        {
            int next = FindBreak(start, end, limit, ref isWhole);
            if (next == end) break;
            next = FindPhraseEnd(start, next, slack);
            AddLine(start, next);
            start = next;
        }
        AddLine(start, end);
        return isWhole;
    }

    /// <summary>
    /// Chinese and Japanese lines may end anywhere, but are read more easily when they end with a phrase, and when no short word is
    /// left alone in the last one. That must cost no line.
    /// </summary>
    private void Refine(int start, int end, int first)
    {
        var plain = lines[first..];
        List<TextLine>? found = null;
        float slack = MathF.Min(Limit / 4, 5);
        for (int less = 0; less < 4 && (found is null || IsLonely(found[^1])); less++)
        {
            lines.RemoveRange(first, lines.Count - first);
            WrapTo(start, end, Limit - less, slack);
            if (lines.Count - first == plain.Count && (found is null || !IsLonely(lines[^1]))) found = lines[first..];
        }
        lines.RemoveRange(first, lines.Count - first);
        lines.AddRange(found ?? plain);
    }

    /// <summary>A short word with its full stop.</summary>
    private static bool IsLonely(TextLine line) => line.End - line.Start < 4;

    /// <summary>Where the last sentence or part of one ends at most so much before a break, else the last phrase, else the break itself.</summary>
    private int FindPhraseEnd(int start, int next, float slack)
    {
        int? phrase = null;
        for (int i = next; i > start && Measure(i, next) <= slack; i--)
        {
            if (LineBreaker.IsAfterStop(Text, i)) return i;
            if (phrase is null && LineBreaker.IsPhraseEnd(Text, i)) phrase = i;
        }
        return phrase ?? next;
    }

    /// <summary>The first character of the next line, or the end when only spaces go beyond the limit.</summary>
    private int FindBreak(int start, int end, float limit, ref bool isWhole)
    {
        int last = start;
        for (int i = start; i < end;)
        {
            if (i > start && LineBreaker.CanBreak(Text, i)) last = i;
            int next = After(i);
            if (!LineBreaker.IsSpace(Text[i]) && Measure(start, next) > limit)
            {
                if (last > start) return last;
                isWhole = false;
                return i > start ? i : next; // a line holds at least one character
            }
            i = next;
        }
        return end;
    }

    private int After(int index)
    {
        do index++;
        while (!shaped.IsEdge(index));
        return index;
    }

    /// <summary>Spaces at the end of a wrapped line count for nothing; where there is no width, a caret can stand behind them.</summary>
    private void AddLine(int start, int end)
    {
        if (Style.Fit != TextFit.Free) end = TrimEnd(start, end);
        lines.Add(new TextLine(start, end, 0, 0, Measure(start, end) * Size));
    }

    private int TrimEnd(int start, int end)
    {
        while (end > start && LineBreaker.IsSpace(Text[end - 1])) end--;
        return end;
    }

    /// <summary>
    /// Drops the lines without room and fills the last one up to an ellipsis; returns how many characters would have room
    /// without the ellipsis.
    /// </summary>
    private int Cut()
    {
        lines.RemoveRange(Room, lines.Count - Room);
        int start = lines[^1].Start;
        if (string.IsNullOrWhiteSpace(Text[lines[^1].End..])) return Text.Length;
        float dots = ShapedText.Of(Ellipsis, Style.Role).Edges[^1] + tracking;
        int full = FurthestWithin(Limit), end = TrimEnd(start, FurthestWithin(Limit - dots));
        lines[^1] = new TextLine(start, end, 0, 0, (edges[end] - edges[start] + dots - tracking) * Size);
        return full;

        int FurthestWithin(float limit)
        {
            int to = start;
            while (to < Text.Length && Text[to] != '\n' && Measure(start, After(to)) <= limit) to = After(to);
            return to;
        }
    }

    private void Place()
    {
        foreach (var line in lines) Width = MathF.Max(Width, line.Width);
        float room = Style.Fit == TextFit.Free || Style.Width <= 0 ? Width : Style.Width;
        float baseline = (LineHeight + capHeight * Size) / 2; // capitals and figures stand in the middle of the line
        for (int i = 0; i < lines.Count; i++)
        {
            float free = room - lines[i].Width;
            float x = Style.Align switch { TextAlign.Center => free / 2, TextAlign.Right => free, _ => 0 };
            lines[i] = lines[i] with { X = x, Baseline = baseline + i * Pitch };
        }
    }

    /// <summary>Makes the letters ready to be drawn: one piece for each change of colour.</summary>
    private void Build(int count)
    {
        foreach (var (blob, _) in pieces) blob.Dispose();
        pieces.Clear();
        drawnCount = count;
        FontLink? link = null;
        Color? color = null;
        int span = 0, at = 0;
        foreach (var line in lines)
        {
            while (at < shaped.Glyphs.Count && shaped.Glyphs[at].Index < line.Start) at++;
            for (; at < shaped.Glyphs.Count && shaped.Glyphs[at].Index < Math.Min(line.End, count); at++)
            {
                var glyph = shaped.Glyphs[at];
                for (; span < marks.Spans.Count && marks.Spans[span].Start <= glyph.Index; span++)
                {
                    if (marks.Spans[span].Color == color) continue;
                    EndPiece(link, color);
                    color = marks.Spans[span].Color;
                }
                Add(glyph, PlaceIn(line, glyph.Index), line.Baseline, ref link);
            }
        }
        if (IsCut && count >= lines[^1].End)
        {
            var dots = ShapedText.Of(Ellipsis, Style.Role).Glyphs[0];
            Add(dots, PlaceIn(lines[^1], lines[^1].End), lines[^1].Baseline, ref link);
        }
        EndPiece(link, color);
    }

    private void Add(in Glyph glyph, float x, float y, ref FontLink? link)
    {
        if (glyph.Link != link)
        {
            EndRun(link);
            link = glyph.Link;
        }
        Ids.Add(glyph.Id);
        Points.Add(new SKPoint(x + glyph.X * Size, y + glyph.Y * Size));
    }

    private void EndRun(FontLink? link)
    {
        if (Ids.Count == 0) return;
        using var font = link!.At(Size);
        Builder.AddPositionedRun(CollectionsMarshal.AsSpan(Ids), font, CollectionsMarshal.AsSpan(Points));
        Ids.Clear();
        Points.Clear();
    }

    private void EndPiece(FontLink? link, Color? color)
    {
        EndRun(link);
        if (Builder.Build() is { } blob) pieces.Add((blob, color));
    }

    private void DrawBelow(SKCanvas canvas, float x, float y, Color color, float outline, float alpha, bool isFilled)
    {
        Stroke.Color = Fill.Color = ToSkia(color, alpha);
        Stroke.StrokeWidth = outline * 2;
        foreach (var (blob, _) in pieces)
        {
            if (outline > 0) canvas.DrawText(blob, x, y, Stroke);
            if (isFilled) canvas.DrawText(blob, x, y, Fill);
        }
    }

    /// <summary>From the top of the capitals to the baseline, and again in each line.</summary>
    private SKShader GradientOf(TextLook look)
    {
        if (gradient is { } last && last.Look == look) return last.Shader;
        float foot = lines[0].Baseline, top = foot - capHeight * Size, height = (foot - top) / Pitch;
        float below = height + 0.35f * Size / Pitch; // tails of letters keep the colour of the foot
        SKColor first = ToSkia(look.Color, 1), end = ToSkia(look.BottomColor!.Value, 1);
        var middle = ToSkia(look.MiddleColor ?? Color.Lerp(look.Color, look.BottomColor.Value, 0.5f), 1);
        var shader = SKShader.CreateLinearGradient(new SKPoint(0, top), new SKPoint(0, top + Pitch),
            [first, middle, end, end, first, first], [0, height / 2, height, below, below, 1], SKShaderTileMode.Repeat);
        gradient = (look, shader);
        return shader;
    }

    /// <summary>All that the drawing can touch.</summary>
    private SKRect Reach(TextLook look)
    {
        float more = Size / 2 + look.Outline + MathF.Max(MathF.Abs(look.Shadow.X), MathF.Abs(look.Shadow.Y));
        return new SKRect(lines.Min(static line => line.X) - more, -more, lines.Max(static line => line.X + line.Width) + more, Height + more);
    }

    private static SKColor ToSkia(Color color, float alpha) => new(color.R, color.G, color.B, (byte)(color.A * alpha + 0.5f));
}
