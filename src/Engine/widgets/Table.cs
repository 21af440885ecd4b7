using System.Numerics;

namespace Gorvath.Engine;

/// <summary>
/// Lays out the object's children by their own sizes, from the top left: each column is as wide as its widest child,
/// each row as high as its highest.
/// </summary>
public sealed class Table : Component
{
    public int Columns { get; set; } = 1;

    /// <summary>Around each child.</summary>
    public Vector2 Padding { get; set; }

    public void Reposition()
    {
        var cells = Owner.Children.Where(static child => child.IsActive)
            .Select(child => (Child: child, Box: Layout.Bounds(child, child) ?? default)).ToList();
        int columns = Columns > 0 ? Columns : Math.Max(cells.Count, 1);
        float[] widths = new float[columns];
        float[] heights = new float[(cells.Count + columns - 1) / columns];
        for (int i = 0; i < cells.Count; i++)
        {
            widths[i % columns] = MathF.Max(widths[i % columns], cells[i].Box.Width);
            heights[i / columns] = MathF.Max(heights[i / columns], cells[i].Box.Height);
        }
        float left = 0, top = 0;
        for (int i = 0; i < cells.Count; i++)
        {
            var (child, box) = cells[i];
            child.Position = new Vector2(left + Padding.X - box.Left, top - Padding.Y - box.Top);
            left += widths[i % columns] + 2 * Padding.X;
            if ((i + 1) % columns != 0) continue;
            left = 0;
            top -= heights[i / columns] + 2 * Padding.Y;
        }
    }

    protected override void OnStarted() => Reposition();
}
