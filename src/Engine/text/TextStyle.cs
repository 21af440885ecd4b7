namespace Gorvath.Engine;

/// <summary>All that decides where the letters of a text stand. Lengths are canvas units.</summary>
public sealed record TextStyle
{
    public FontRole Role { get; init; } = FontRole.Text;

    public float Size { get; init; } = 10;

    /// <summary>Added after each character.</summary>
    public float Tracking { get; init; }

    /// <summary>Added between lines, which are 1.2 sizes high.</summary>
    public float LineGap { get; init; }

    public TextAlign Align { get; init; }

    public TextFit Fit { get; init; }

    /// <summary>Ignored by <see cref="TextFit.Free"/>; 0 is no limit.</summary>
    public float Width { get; init; }

    /// <summary>Only for <see cref="TextFit.Shrink"/> and <see cref="TextFit.Clamp"/>; 0 is no limit.</summary>
    public float Height { get; init; }

    /// <summary>What goes beyond is cut off with an ellipsis; 0 is no limit.</summary>
    public int MaxLines { get; init; }

    /// <summary>Whether [ffb30e] and [-] colour the text. Off for what a player types.</summary>
    public bool HasMarks { get; init; } = true;
}
