using System.Numerics;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>Something with a size that is drawn on its object. Of one panel, higher depths lie above lower ones.</summary>
public abstract class Widget : Component
{
    private Vector2 size;
    private Vector2 pivot = new(0.5f, 0.5f);
    private Color color = Color.White;
    private float alpha = 1;
    private int depth;

    /// <summary>In units of the object.</summary>
    public virtual Vector2 Size { get => size; set => Change(ref size, value); }

    public float Width { get => Size.X; set => Size = Size with { X = value }; }
    public float Height { get => Size.Y; set => Size = Size with { Y = value }; }

    /// <summary>The point of the widget that lies on the object's place: (0, 0) bottom left, (1, 1) top right.</summary>
    public Vector2 Pivot { get => pivot; set => Change(ref pivot, value); }

    public Color Color { get => color; set => Change(ref color, value); }

    /// <summary>Fades this widget and every widget below its object.</summary>
    public float Alpha { get => alpha; set => Change(ref alpha, Math.Clamp(value, 0, 1)); }

    public int Depth { get => depth; set => Change(ref depth, value); }

    /// <summary>Whether the game keeps a look of its own for each language. Labels always may have one.</summary>
    public bool VariesByLanguage { get; set; }

    /// <summary>The widget's area in units of its object.</summary>
    public Box Bounds => new(-pivot.X * Size.X, -pivot.Y * Size.Y, (1 - pivot.X) * Size.X, (1 - pivot.Y) * Size.Y);

    /// <summary>The same on the canvas.</summary>
    public Box CanvasBounds => Bounds.Through(Owner.Transform);

    /// <summary>How far the drawing reaches beyond the bounds (outlines, glows).</summary>
    internal virtual float Overhang => 0;

    /// <summary>Counts every change of the look; the renderer redraws only what has changed.</summary>
    internal int Version { get; private set; }

    /// <summary>Call after a change of the look that no property told.</summary>
    public void Invalidate()
    {
        Version++;
        if (IsOn) World.Invalidate();
    }

    /// <summary>Draws into <paramref name="area"/>, in units with y downward. Alpha includes that of the parents.</summary>
    internal abstract void Draw(SKCanvas canvas, SKRect area, float alpha);

    protected void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        Invalidate();
    }
}
