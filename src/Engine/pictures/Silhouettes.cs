/*
 * Keeps three stores by name, each filled from the one before: Load takes the raw outlines, Find
 * parses one into a path, and Parts splits that path into its contours. Part joins a contour with
 * those inside it. One lock guards the stores, as several threads may ask at once. Paths and
 * shapes from the stores are shared, so callers must not change or dispose them.
 */
using System.Text;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>The silhouettes that the game's pictures use, read on their first use.</summary>
internal static class Silhouettes
{
    private static readonly Dictionary<string, ReadOnlyMemory<byte>> Outlines = [];
    private static readonly Dictionary<string, SKPath> Paths = [];
    private static readonly Dictionary<string, IReadOnlyList<Shape>> PartsByName = [];
    private static readonly Lock Guard = new(); // pictures are also drawn ahead, in the background

    /// <summary>SVG path data by name, as UTF-8.</summary>
    public static void Load(IEnumerable<KeyValuePair<string, ReadOnlyMemory<byte>>> outlines)
    {
        lock (Guard)
        {
            // All three are emptied together, or paths of the last table would answer for names in
            // the new one.
            Outlines.Clear();
            Paths.Clear();
            PartsByName.Clear();
            foreach (var (name, outline) in outlines) Outlines[name] = outline;
        }
    }

    public static SKPath? Find(string name)
    {
        lock (Guard)
        {
            if (Paths.TryGetValue(name, out var path)) return path;
            if (!Outlines.TryGetValue(name, out var outline))
            {
                Log.Error($"No silhouette is called \"{name}\"; the picture table must name it.");
                // The empty path is stored too, so an unknown name is logged once and not at each
                // drawing.
                return Paths[name] = new SKPath();
            }
            path = SKPath.ParseSvgPathData(Encoding.UTF8.GetString(outline.Span)) ?? new SKPath();
            _ = path.Bounds; // known before other threads read it
            return Paths[name] = path;
        }
    }

    public static IReadOnlyList<Shape> Parts(string name)
    {
        // Find takes the lock and gives it back before the lock below is taken for the split.
        var whole = Find(name);
        lock (Guard)
        {
            if (PartsByName.TryGetValue(name, out var known)) return known;
            return PartsByName[name] = whole is null ? [] : Split(whole);
        }
    }

    /// <summary>One closed part without the holes in it; null beyond the last.</summary>
    public static Shape? Part(string name, int index)
    {
        var parts = Parts(name);
        if (index >= parts.Count) return null;
        var part = parts[index].Path;
        var bounds = part.Bounds;
        var builder = new SKPathBuilder(part) { FillType = SKPathFillType.EvenOdd };
        foreach (var other in parts)
        {
            var inner = other.Path;
            // A contour within this one is added, and the even-odd rule turns it into a hole: a
            // ring with a dot in it keeps the gap empty and the dot filled. Testing one point is
            // enough as long as contours do not cross.
            if (inner != part && bounds.Contains(inner.Bounds) && part.Contains(inner[0].X, inner[0].Y)) builder.AddPath(inner, SKPathAddMode.Append);
        }
        return new Shape(builder.Detach());
    }

    /// <summary>
    /// Relies on each contour starting with a move, which creates the builder that the other verbs
    /// use.
    /// </summary>
    private static List<Shape> Split(SKPath whole)
    {
        var parts = new List<Shape>();
        var points = new SKPoint[4];
        SKPathBuilder? part = null;
        using var verbs = whole.CreateRawIterator();
        for (var verb = verbs.Next(points); verb != SKPathVerb.Done; verb = verbs.Next(points))
        {
            switch (verb)
            {
                case SKPathVerb.Move:
                    // A new move ends the contour before it, whether that was closed or not.
                    if (part != null) parts.Add(new Shape(part.Detach()));
                    part = new SKPathBuilder();
                    part.MoveTo(points[0]);
                    break;
                // The iterator puts the current point at index 0, so the new points start at 1.
                case SKPathVerb.Line: part!.LineTo(points[1]); break;
                case SKPathVerb.Quad: part!.QuadTo(points[1], points[2]); break;
                case SKPathVerb.Conic: part!.ConicTo(points[1], points[2], verbs.ConicWeight()); break;
                case SKPathVerb.Cubic: part!.CubicTo(points[1], points[2], points[3]); break;
                case SKPathVerb.Close: part!.Close(); break;
            }
        }
        // No move follows the last contour, so it is added here; an empty path gives an empty
        // list.
        if (part != null) parts.Add(new Shape(part.Detach()));
        return parts;
    }
}
