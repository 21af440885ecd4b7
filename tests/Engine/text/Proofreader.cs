/*
 * Replays the current draw list item by item on a surface of its own and collects a sorted set of
 * faults. Read makes a reader, and ReadAll first paints what lies behind the topmost dialog, then
 * measures each later label and checks its contrast just before drawing it. The lines found this
 * way keep copies of their pixels from before and after their drawing. Once all is drawn,
 * CheckCovers compares these with the final picture and marks lines hidden by windows.
 * CheckOverlaps relies on those marks, so it has to come last.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using Gorvath.Engine;
using SkiaSharp;

namespace Gorvath.Tests;

/// <summary>
/// Reads all that is written on the screen as a player would, and names what can't be read: each label is compared with what
/// was drawn before it and with what is left of it in the end.
/// </summary>
internal sealed partial class Proofreader(Predicate<Label> mayEnd) : IDisposable
{
    /// <summary>
    /// Contrast is a ratio from 1 to 21, and size is in canvas units.
    /// </summary>
    private const float LeastContrast = 4.5f, LeastSize = 6.8f;

    /// <summary>Letters stand between these, in shares of their size above and below the line.</summary>
    private const float Ascent = 0.68f, Descent = 0.2f;

    /// <summary>A share of a text's ground or letters that may be worse than the rest.</summary>
    private const float Tolerance = 0.12f;

    /// <summary>
    /// Linear light for each sRGB byte, worked out once because contrasts are taken pixel by pixel:
    /// 0 gives 0, 10 gives about 0.003 and 255 gives 1.
    /// </summary>
    private static readonly float[] Light = [.. Enumerable.Range(0, 256).Select(static value =>
        value <= 10 ? value / 255f / 12.92f : MathF.Pow((value / 255f + 0.055f) / 1.055f, 2.4f))];

    /// <summary>
    /// Bgra8888 read as a little-endian uint has the byte order that SKColor takes, and Copy
    /// depends on it.
    /// </summary>
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(Screen.PixelWidth, Screen.PixelHeight, SKColorType.Bgra8888, SKAlphaType.Opaque));
    private readonly List<Line> lines = [];
    /// <summary>
    /// A set, so that a label whose three lines all have the same fault is named once.
    /// </summary>
    private readonly SortedSet<string> faults = new(StringComparer.Ordinal);

    /// <summary>
    /// Kept between readers, so it belongs to none of them: Dispose leaves it alone, and DrawBehind
    /// frees it when it puts in another.
    /// </summary>
    private static (DrawItem[] Items, SKImage Picture)? behind;

    private List<DrawItem> items = [];

    /// <param name="mayEnd">The rest of this text can be read elsewhere.</param>
    public static IReadOnlyCollection<string> Read(Predicate<Label>? mayEnd = null)
    {
        using var reader = new Proofreader(mayEnd ?? (static _ => false));
        reader.ReadAll();
        // The set stays usable after the reader is disposed, which frees only the surface.
        return reader.faults;
    }

    public void Dispose() => surface.Dispose();

    private void ReadAll()
    {
        items = new DrawList().Items;
        int first = FindFirst();
        DrawBehind(first);
        for (int i = first; i < items.Count; i++)
        {
            // Lines from this index on belong to the current item; an item that is no label adds
            // none, and both loops below do nothing.
            int known = lines.Count;
            // Almost invisible texts are skipped, such as one of alpha 0.2 in a color of alpha
            // 0.2, which makes 0.04.
            if (items[i].Widget is Label { Text: not "" } label && items[i].Alpha * label.Color.Alpha > 0.05f) Measure(label, i);
            // Must run before the item is drawn, as it also copies the ground on which the letters
            // will stand.
            for (int k = known; k < lines.Count; k++) CheckContrast(lines[k]);
            Renderer.Draw(surface.Canvas, items[i]);
            for (int k = known; k < lines.Count; k++) lines[k].Printed = Copy(lines[k].Pixels);
        }
        CheckCovers();
        CheckOverlaps();
    }

    /// <summary>Most dialogs open above the same picture.</summary>
    private void DrawBehind(int first)
    {
        var canvas = surface.Canvas;
        canvas.Clear(SKColors.Black);
        var size = new SKSizeI(Screen.PixelWidth, Screen.PixelHeight);
        // The picture is taken over only if the size and the whole run of items are equal;
        // otherwise it is drawn anew and replaces the old one.
        if (behind is { } known && known.Picture.Info.Size == size && known.Items.SequenceEqual(items.Take(first)))
        {
            canvas.DrawImage(known.Picture, 0, 0, SKSamplingOptions.Default);
            return;
        }
        foreach (var item in items.Take(first)) Renderer.Draw(canvas, item);
        behind?.Picture.Dispose();
        behind = ([.. items.Take(first)], surface.Snapshot());
    }

    /// <summary>What lies below the last thing that keeps the pointer from the whole screen is not to be read now.</summary>
    private int FindFirst()
    {
        // Goes from the top down, so the uppermost screen-wide blocker wins: found at 4, it gives
        // 5, and items 0 to 4 become mere background. Item 0 needs no test, since nothing lies
        // below it.
        for (int i = items.Count - 1; i > 0; i--)
        {
            if (items[i].Alpha > 0.05f && IsRoom(items[i].Widget) && items[i].Widget.Get<HitBox>() != null) return i + 1;
        }
        return 0;
    }

    private void Measure(Label label, int place)
    {
        var letters = label.Letters;
        if (Key().Match(letters.Text) is { Success: true } key) Tell(label, $"shows the key {key.Value}");
        if (letters.IsCut && !mayEnd(label)) Tell(label, "ends too early");
        // A style that asks for small letters is left in peace: size 6 shown as 6 passes, while
        // size 10 shrunk to 6.5 is told.
        if (letters.Size < MathF.Min(LeastSize, label.Style.Size)) Tell(label, $"has letters of {letters.Size:0.0} instead of {label.Style.Size:0.0}");
        // A line may start after a line end or where LineBreaker allows it; any other start is in
        // the middle of a word.
        if (letters.Lines.Any(line => line.Start > 0 && letters.Text[line.Start - 1] != '\n' && !LineBreaker.CanBreak(letters.Text, line.Start)))
            Tell(label, "breaks a word");
        var area = label.Bounds;
        // The pivot shares out the spare height: an area of 30 with 20 of text and a pivot of 0.5
        // puts the text 5 below the top. Y grows upwards here.
        float top = area.Top - (area.Height - letters.Height) * (1 - label.Pivot.Y);
        foreach (var line in letters.Lines)
        {
            // Empty lines and those not yet typed out have nothing to be read.
            if (line.End <= line.Start || line.Start >= label.ShownCount) continue;
            float foot = top - line.Baseline, left = area.Left + line.X;
            // With letters of size 10 the box reaches from 2 below the baseline to 6.8 above it,
            // then goes through the item's transform into canvas units.
            var box = new Box(left, foot - Descent * letters.Size, left + line.Width, foot + Ascent * letters.Size).Through(items[place].Transform);
            var seen = items[place].Clip is { } clip ? box.Cut(clip) : box;
            if (seen.IsEmpty) continue; // scrolled away
            // A cut is forgiven only in a direction in which the scroll view above the label can
            // move: a vertical one excuses lost height, but not half a unit or more of lost width.
            if (seen != box && !IsScrolled(label, box, seen)) Tell(label, "is cut off");
            CheckFrame(label, box);
            lines.Add(new Line(label, place, letters.Text[line.Start..line.End], line, seen, ToPixels(seen)));
        }
    }

    /// <summary>Whoever wants to read the rest turns the wheel.</summary>
    private static bool IsScrolled(Label label, Box box, Box seen) =>
        label.Owner.GetAbove<ScrollView>() is { } view
        && (view.IsVertical || box.Height - seen.Height < 0.5f) && (view.IsHorizontal || box.Width - seen.Width < 0.5f);

    /// <summary>A text belongs to the smallest frame in which it stands, and into the screen.</summary>
    private void CheckFrame(Label label, Box text)
    {
        // The canvas has its zero point in the middle.
        var screen = Box.Around(Vector2.Zero, new Vector2(Screen.CanvasWidth, Screen.CanvasHeight));
        if (!Holds(screen, text)) Tell(label, "leaves the screen");
        // Climbs from the label to the root and stops at the first fitting frame, so larger frames
        // further out are not asked. A frame that doesn't hold the middle of the text is passed
        // over.
        for (var one = label.Owner; one != null; one = one.Parent)
        {
            if (one.Get<Sprite>() is not { IsSliced: true, IsOn: true } frame || !frame.CanvasBounds.Contains(text.Center)) continue;
            if (!Holds(frame.CanvasBounds, text)) Tell(label, $"leaves {frame.SpriteName}");
            return;
        }
    }

    /// <summary>
    /// Half a unit of overhang is allowed on each side.
    /// </summary>
    private static bool Holds(Box outer, Box inner) =>
        inner.Left >= outer.Left - 0.5f && inner.Right <= outer.Right + 0.5f && inner.Bottom >= outer.Bottom - 0.5f && inner.Top <= outer.Top + 0.5f;

    private void CheckContrast(Line line)
    {
        line.Ground = Copy(line.Pixels);
        var (label, letters) = (line.Label, line.Label.Letters);
        float alpha = items[line.Place].Alpha * label.Color.Alpha;
        // A label color other than white replaces the colors of the look, so only that one is
        // checked. Otherwise both ends of the look's gradient count, and a missing one drops out
        // in OfType.
        bool isTinted = label.Color with { A = 255 } != Color.White;
        var own = isTinted ? [label.Color with { A = 255 }] : new[] { label.Look.Color, label.Look.BottomColor }.OfType<Color>().ToArray();
        var spans = new ColorMarks(label.Text, label.Style.HasMarks).Spans;
        // Finds the colors that are really printed: the last span starting at or before a
        // character gives its mark, and null stands for the label's own colors. Spaces are left
        // out because they show no color.
        var used = Enumerable.Range(line.Letters.Start, line.Letters.End - line.Letters.Start).Where(i => letters.Text[i] != ' ')
            .Select(i => spans.LastOrDefault(span => span.Start <= i).Color).Distinct();
        foreach (var color in used.SelectMany(mark => mark is { } marked ? [marked] : own))
        {
            // An outline that stands out from the letters makes them readable on any ground.
            if (label.Look.Outline > 0 && Contrast(LightOf(color), LightOf(label.Look.OutlineColor)) >= LeastContrast) continue;
            var contrasts = Array.ConvertAll(line.Ground, ground => Contrast(LightOf(Blend(ground, color, alpha * color.Alpha)), LightOf(ground)));
            Array.Sort(contrasts);
            // Sorted upwards, so of 1000 pixels the 120 worst are passed over and the next one
            // decides.
            float worst = contrasts[(int)(Tolerance * contrasts.Length)];
            if (worst < LeastContrast) Tell(label, $"has a contrast of {worst:0.0}");
        }
    }

    /// <summary>A veil above a text does no harm as long as the letters still stand out: without them the picture must be another one.</summary>
    private void CheckCovers()
    {
        // All lines are copied first, as the surface is cleared and painted again below.
        foreach (var line in lines) line.Left = Copy(line.Pixels);
        var changed = lines.Where(static line => Lost(line, i => Difference(line.Printed[i], line.Left[i]) > 40)).ToList();
        if (changed.Count == 0) return;
        // The second picture leaves out all changed texts at once, and starts from item 0 because
        // the surface is empty again.
        var places = changed.Select(static line => line.Place).ToHashSet();
        surface.Canvas.Clear(SKColors.Black);
        for (int i = 0; i < items.Count; i++)
        {
            if (!places.Contains(i)) Renderer.Draw(surface.Canvas, items[i]);
        }
        foreach (var line in changed)
        {
            var without = Copy(line.Pixels);
            // Compares how much the text still matters with how much it did when printed. If a
            // letter pixel once differed from its ground by 300, it is lost when leaving the text
            // out changes it by less than 150. A veil of 0.2 keeps about 240 and passes.
            if (!Lost(line, i => Difference(line.Left[i], without[i]) < Difference(line.Printed[i], line.Ground[i]) / 2)) continue;
            // A HitBox takes the pointer but covers no letters, so it can't be to blame.
            var above = items.Skip(line.Place + 1).Where(item => item.Widget is not HitBox && !item.FindReach().Cut(line.Area).IsEmpty)
                .Select(static item => item.Widget).ToList();
            // Being hidden is in order under a window that is not the label's own, or under
            // something as large as the screen if not one pixel of the text shows through.
            // Anything between is a fault.
            line.IsBehind = above.Exists(widget => IsWindow(widget) && !IsAround(widget, line.Label))
                || above.Exists(IsRoom) && line.Left.SequenceEqual(without);
            if (!line.IsBehind) Tell(line.Label, $"is covered by {string.Join(", ", above.Take(3).Select(NameOf))}");
        }
    }

    /// <summary>Whether too many of a line's printed pixels are such.</summary>
    private static bool Lost(Line line, Func<int, bool> isLost)
    {
        // Only pixels that the printing changed clearly count as letters. Of 100 such pixels 12
        // may be lost, but not 13; a line without any is never lost.
        var letters = Enumerable.Range(0, line.Ground.Length).Where(i => Difference(line.Ground[i], line.Printed[i]) >= 60).ToList();
        return letters.Count(isLost) > Tolerance * letters.Count;
    }

    /// <summary>Two texts never touch, unless one stands on a window above the other.</summary>
    private void CheckOverlaps()
    {
        for (int i = 0; i < lines.Count; i++)
        {
            for (int k = i + 1; k < lines.Count; k++)
            {
                var (one, other) = (lines[i], lines[k]);
                // Lines of one label may come close to each other, and a shared strip of up to 0.6
                // units is no touch.
                if (one.Label == other.Label || one.IsBehind || other.IsBehind || one.Area.Cut(other.Area) is not { Width: > 0.6f, Height: > 0.6f }) continue;
                // Lines are gathered in drawing order, so the first of the pair is the lower one
                // and a parting window must be drawn between the two.
                if (items.Skip(one.Place).Take(other.Place - one.Place).Any(item => Parts(item, one, other))) continue;
                Tell(one.Label, $"touches \"{other.Text}\"");
            }
        }
    }

    /// <summary>A window of the upper text that lies over the lower one.</summary>
    private static bool Parts(DrawItem item, Line lower, Line upper) =>
        IsWindow(item.Widget) && IsAround(item.Widget, upper.Label) && !IsAround(item.Widget, lower.Label) && !item.FindReach().Cut(lower.Area).IsEmpty;

    /// <summary>As large as the screen: a scene, or the shade behind a dialog.</summary>
    private static bool IsRoom(Widget widget) =>
        widget is Shade or Sprite && widget.CanvasBounds is var area && area.Width >= Screen.CanvasWidth - 1 && area.Height >= Screen.CanvasHeight - 1;

    /// <summary>A frame with words of its own, above others for a while.</summary>
    private static bool IsWindow(Widget widget) =>
        widget is Sprite { IsSliced: true } && widget.Owner.GetAbove<Panel>() != null
        && (widget.Owner.All<Label>().Any() || widget.Owner.Parent?.Children.Any(static one => one.Get<Label>() != null) == true);

    /// <summary>
    /// Whether the label hangs below the object that carries the frame's nearest panel. Ask
    /// IsWindow first: it makes sure that there is such a panel.
    /// </summary>
    private static bool IsAround(Widget frame, Label label)
    {
        var sheet = frame.Owner.GetAbove<Panel>()!.Owner;
        for (var one = label.Owner; one != null; one = one.Parent)
        {
            if (one == sheet) return true;
        }
        return false;
    }

    /// <summary>
    /// Line ends become spaces, so that each fault stays on one line.
    /// </summary>
    private void Tell(Label label, string fault) => faults.Add($"\"{label.Letters.Text.ReplaceLineEndings(" ")}\" {fault} ({NameOf(label)})");

    private static string NameOf(Widget widget) =>
        string.Join('/', $"{widget.Owner}".Split('/').TakeLast(3)) + (widget is Sprite sprite ? $" {sprite.SpriteName}" : "");

    /// <summary>
    /// Row by row from the top left. The area has to lie within the surface, which ToPixels sees
    /// to, and rows must follow each other without padding.
    /// </summary>
    private SKColor[] Copy(SKRectI area)
    {
        using var pixels = surface.PeekPixels();
        var all = pixels.GetPixelSpan<uint>();
        var copy = new SKColor[area.Width * area.Height];
        for (int y = 0, i = 0; y < area.Height; y++)
        {
            foreach (uint pixel in all.Slice((area.Top + y) * Screen.PixelWidth + area.Left, area.Width)) copy[i++] = pixel;
        }
        return copy;
    }

    private static SKRectI ToPixels(Box box)
    {
        var (from, to) = (Screen.ToPixels(new Vector2(box.Left, box.Top)), Screen.ToPixels(new Vector2(box.Right, box.Bottom)));
        // Rounded outwards, so pixels touched only in part belong to it: 10.2 to 20.1 becomes 10
        // to 21.
        var pixels = new SKRectI((int)from.X, (int)from.Y, (int)MathF.Ceiling(to.X), (int)MathF.Ceiling(to.Y));
        return SKRectI.Intersect(pixels, new SKRectI(0, 0, Screen.PixelWidth, Screen.PixelHeight));
    }

    /// <summary>
    /// From 0 for equal colors to 765 between black and white; alpha is ignored.
    /// </summary>
    private static int Difference(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue);

    /// <summary>
    /// Alpha 0 leaves the ground and 1 gives the full color: from 100 towards 200 at 0.25 makes
    /// 125.
    /// </summary>
    private static SKColor Blend(SKColor ground, Color color, float alpha) => new(
        (byte)(ground.Red + (color.R - ground.Red) * alpha),
        (byte)(ground.Green + (color.G - ground.Green) * alpha),
        (byte)(ground.Blue + (color.B - ground.Blue) * alpha));

    private static float LightOf(Color color) => LightOf(new SKColor(color.R, color.G, color.B));

    private static float LightOf(SKColor color) => 0.2126f * Light[color.Red] + 0.7152f * Light[color.Green] + 0.0722f * Light[color.Blue];

    /// <summary>
    /// Does not depend on the order of the two: equal lights give 1, black and white 21.
    /// </summary>
    private static float Contrast(float one, float other) => (MathF.Max(one, other) + 0.05f) / (MathF.Min(one, other) + 0.05f);

    /// <summary>
    /// Finds names like at_no_text and places like {0} that were never filled in. The first part of
    /// a name needs two letters, so a_b passes.
    /// </summary>
    [GeneratedRegex(@"\b[a-z]{2,}(_[a-z0-9]+)+\b|\{\d\}")]
    private static partial Regex Key();

    /// <summary>
    /// One visible line of a label. Place is its index among the items, Area the part left by the
    /// clip in canvas units, and Pixels the same on the surface. The three copies all cover Pixels,
    /// so one index means the same pixel in each.
    /// </summary>
    private sealed record Line(Label Label, int Place, string Text, TextLine Letters, Box Area, SKRectI Pixels)
    {
        /// <summary>The pixels before the text was drawn, after it, and in the end.</summary>
        public SKColor[] Ground { get; set; } = [];
        public SKColor[] Printed { get; set; } = [];
        public SKColor[] Left { get; set; } = [];

        /// <summary>A window lies above it.</summary>
        public bool IsBehind { get; set; }
    }
}
