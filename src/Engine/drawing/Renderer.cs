using System.Numerics;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>Draws the shown widgets. Where the old picture is kept, only what has changed is drawn again.</summary>
public static class Renderer
{
    private static readonly DrawList List = new();
    private static readonly List<DrawItem> Shown = [];
    private static List<SKRectI> reaches = [], shownReaches = [];
    private static readonly List<SKRectI> Parts = [];
    private static bool isShown;
    private static Lens? lens, shownLens;

    /// <summary>Null shows the picture as it is.</summary>
    public static Lens? Lens
    {
        get => lens;
        set
        {
            if (lens == value) return;
            lens = value;
            World.Invalidate();
        }
    }

    /// <summary>The whole picture into a PNG file, of any size.</summary>
    public static void Save(string file, int pixelWidth = 1366, int pixelHeight = 768)
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixelWidth, pixelHeight));
        int width = Screen.PixelWidth, height = Screen.PixelHeight;
        Screen.Resize(pixelWidth, pixelHeight);
        World.Frame(); // layouts follow the size
        DrawAll(surface.Canvas);
        Screen.Resize(width, height);
        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 90);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    internal static void DrawAll(SKCanvas canvas)
    {
        int before = canvas.Save();
        BeginPicture(canvas);
        foreach (var item in List.Items) Draw(canvas, item);
        canvas.RestoreToCount(before);
        canvas.ResetMatrix();
    }

    /// <summary>The kept picture has been lost: the next one is drawn whole.</summary>
    internal static void Forget()
    {
        isShown = false;
        World.Invalidate();
    }

    /// <summary>Brings a canvas that still holds the last picture up to date; returns the pixels that were touched.</summary>
    internal static SKRectI DrawChanges(SKCanvas canvas, bool isKept)
    {
        var items = List.Items;
        var whole = new SKRectI(0, 0, Screen.PixelWidth, Screen.PixelHeight);
        reaches.Clear();
        foreach (var item in items) reaches.Add(ToPixels(item.FindReach()));
        Parts.Clear();
        if (isKept && isShown && lens is null && shownLens is null) FindDifferences(items);
        else Parts.Add(whole);
        Shown.Clear();
        Shown.AddRange(items);
        (shownReaches, reaches) = (reaches, shownReaches);
        (isShown, shownLens) = (true, lens);
        var changed = SKRectI.Empty;
        foreach (var part in Parts)
        {
            changed = Join(changed, part);
            int before = canvas.Save();
            canvas.ClipRect(part);
            BeginPicture(canvas);
            for (int i = 0; i < items.Count; i++)
            {
                if (shownReaches[i].IntersectsWith(part)) Draw(canvas, items[i]);
            }
            canvas.RestoreToCount(before);
        }
        return changed;
    }

    /// <summary>Under a lens the picture grows on a sheet of its own, which lands on the canvas when that is restored.</summary>
    private static void BeginPicture(SKCanvas canvas)
    {
        if (lens != null)
        {
            using var paint = lens.MakePaint();
            canvas.SaveLayer(paint);
        }
        canvas.Clear(SKColors.Black);
    }

    /// <summary>Fills the parts of the picture in which items came, went, moved or changed their look.</summary>
    private static void FindDifferences(List<DrawItem> items)
    {
        int same = 0, oldEnd = Shown.Count, newEnd = items.Count;
        while (same < oldEnd && same < newEnd && Shown[same] == items[same]) same++;
        while (oldEnd > same && newEnd > same && Shown[oldEnd - 1] == items[newEnd - 1]) (oldEnd, newEnd) = (oldEnd - 1, newEnd - 1);
        bool isPaired = oldEnd == newEnd;
        for (int i = same; i < oldEnd; i++)
        {
            if (!isPaired || Shown[i] != items[i]) AddPart(shownReaches[i]);
        }
        for (int i = same; i < newEnd; i++)
        {
            if (!isPaired || Shown[i] != items[i]) AddPart(reaches[i]);
        }
    }

    /// <summary>Two fires far from each other stay two parts; what overlaps, or would make too many, becomes one.</summary>
    private static void AddPart(SKRectI part)
    {
        const int most = 4;
        part.Intersect(new SKRectI(0, 0, Screen.PixelWidth, Screen.PixelHeight));
        if (part.IsEmpty) return;
        for (int i = 0; i < Parts.Count; i++)
        {
            if (Parts.Count < most && !Parts[i].IntersectsWith(part)) continue;
            part = SKRectI.Union(part, Parts[i]);
            Parts.RemoveAt(i);
            i = -1; // the larger one may meet others
        }
        Parts.Add(part);
    }

    private static SKRectI Join(SKRectI one, SKRectI other) =>
        one.IsEmpty ? other : other.IsEmpty ? one : SKRectI.Union(one, other);

    /// <summary>One pixel more all round, for soft edges.</summary>
    private static SKRectI ToPixels(Box box)
    {
        if (box.IsEmpty) return SKRectI.Empty;
        var topLeft = Screen.ToPixels(new Vector2(box.Left, box.Top));
        var bottomRight = Screen.ToPixels(new Vector2(box.Right, box.Bottom));
        return new SKRectI(
            (int)MathF.Floor(topLeft.X) - 1, (int)MathF.Floor(topLeft.Y) - 1, (int)MathF.Ceiling(bottomRight.X) + 1, (int)MathF.Ceiling(bottomRight.Y) + 1);
    }

    internal static void Draw(SKCanvas canvas, in DrawItem item)
    {
        if (item.Alpha <= 0) return;
        var widget = item.Widget;
        canvas.Save();
        if (item.Clip is { } clip)
        {
            var edge = Screen.ToPixels(new Vector2(clip.Left, clip.Top));
            var end = Screen.ToPixels(new Vector2(clip.Right, clip.Bottom));
            canvas.ClipRect(new SKRect(edge.X, edge.Y, end.X, end.Y));
        }
        canvas.Concat(ToPixels(item.Transform));
        var bounds = widget.Bounds;
        widget.Draw(canvas, new SKRect(bounds.Left, -bounds.Top, bounds.Right, -bounds.Bottom), item.Alpha);
        canvas.Restore();
    }

    /// <summary>From the widget's units with y downward to pixels.</summary>
    private static SKMatrix ToPixels(in Matrix3x2 m)
    {
        float scale = Screen.PixelsPerUnit;
        return new SKMatrix(
            m.M11 * scale, -m.M21 * scale, Screen.PixelWidth / 2f + m.M31 * scale,
            -m.M12 * scale, m.M22 * scale, Screen.PixelHeight / 2f - m.M32 * scale,
            0, 0, 1);
    }
}
