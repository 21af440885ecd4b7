using System.Numerics;

namespace Gorvath.Engine;

/// <summary>How the letters are painted; changes none of their places. Lengths are canvas units.</summary>
public sealed record TextLook
{
    public static readonly TextLook Default = new();

    /// <summary>Of the letters, or of their upper end when there is a second one.</summary>
    public Color Color { get; init; } = Color.Hex(0xfff1d0);

    /// <summary>Half-way down a gradient of three colours.</summary>
    public Color? MiddleColor { get; init; }

    /// <summary>At the foot of the letters, in each line anew.</summary>
    public Color? BottomColor { get; init; }

    /// <summary>How far the outline reaches beyond the letters.</summary>
    public float Outline { get; init; }

    public Color OutlineColor { get; init; } = Color.Hex(0x0b0910);

    /// <summary>Where the shadow falls, y upward like the canvas; zero is none.</summary>
    public Vector2 Shadow { get; init; }

    public Color ShadowColor { get; init; } = Color.Hex(0x0b0910, 0.8f);
}
