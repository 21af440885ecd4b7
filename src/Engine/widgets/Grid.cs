using System.Numerics;

namespace Gorvath.Engine;

/// <summary>Lays out the object's children in cells of one size, from the top left, in their order.</summary>
public sealed class Grid : Component
{
    public Vector2 CellSize { get; set; } = new(40, 40);

    /// <summary>Cells in a row (or in a column, when <see cref="IsVertical"/>); 0 means one endless line.</summary>
    public int PerLine { get; set; }

    /// <summary>Fills columns instead of rows.</summary>
    public bool IsVertical { get; set; }

    /// <summary>The filled cells lie around the object's place instead of right and down of it.</summary>
    public bool IsCentered { get; set; }

    /// <summary>Hidden children keep their cell.</summary>
    public bool CountsHidden { get; set; }

    /// <summary>Sorts by name first, plainly, letter by letter.</summary>
    public bool IsSorted { get; set; }

    /// <summary>Lays the children out now. Call it after adding, removing or hiding some.</summary>
    public void Reposition()
    {
        var cells = Owner.Children.Where(child => CountsHidden || child.IsActive).ToList();
        if (IsSorted) cells = [.. cells.OrderBy(static child => child.Name, StringComparer.Ordinal)];
        int perLine = PerLine > 0 ? PerLine : Math.Max(cells.Count, 1);
        var used = new Vector2(Math.Min(perLine, cells.Count) - 1, (cells.Count - 1) / perLine);
        var first = IsCentered ? (IsVertical ? new Vector2(used.Y, used.X) : used) * CellSize * new Vector2(-0.5f, 0.5f) : Vector2.Zero;
        for (int i = 0; i < cells.Count; i++)
        {
            var cell = IsVertical ? new Vector2(i / perLine, i % perLine) : new Vector2(i % perLine, i / perLine);
            cells[i].Position = first + cell * CellSize * new Vector2(1, -1);
        }
    }

    protected override void OnStarted() => Reposition();
}
