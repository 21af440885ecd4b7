using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>Between the engine's own types and those of the drawing library.</summary>
internal static class SkiaTypes
{
    public static SKColor ToSkia(this Color color) => new(color.R, color.G, color.B, color.A);

    /// <summary>Keeps y upward: the rectangle's top is the box's bottom.</summary>
    public static SKRect ToSkia(this Box box) => new(box.Left, box.Bottom, box.Right, box.Top);
}
