using System.Numerics;

namespace Gorvath.Engine;

/// <summary>One silhouette, shape or picture within a picture, with its colours and its place. Units are those of the canvas.</summary>
public sealed class PictureLayer
{
    public LayerKind Kind;

    /// <summary>The silhouette or picture.</summary>
    public string Name = "";

    public Color Light = Color.White, Dark = Color.White;

    /// <summary>1 fills the picture.</summary>
    public float Scale = 1;
    public float X, Y;

    /// <summary>Degrees clockwise.</summary>
    public float Turn;
    public bool IsFlipped;
    public float Alpha = 1;

    /// <summary>1 is the usual width around a silhouette; around a shape it is the width in units.</summary>
    public float Outline;

    /// <summary>Shines around it; without alpha it does not.</summary>
    public Color Glow;

    /// <summary>Fills the holes of a silhouette.</summary>
    public Color Back;

    public IReadOnlyList<PicturePart> Parts = [];

    /// <summary>Where it keeps its place when the picture is stretched: -1, 0, 1 are left, middle, right and bottom, middle, top.</summary>
    public Vector2 Side;

    public PictureTone Tone;

    // Only for shapes.

    /// <summary>0 is the whole picture.</summary>
    public float Width, Height;

    /// <summary>Space left free on all sides.</summary>
    public float Inset;
    public float Radius;

    /// <summary>A line around it, <see cref="Edge"/> wide.</summary>
    public float Edge;
    public Color EdgeLight, EdgeDark;

    /// <summary>A soft dark shadow below it.</summary>
    public float Drop;

    /// <summary>Soft edges.</summary>
    public float Blur;
    public int Seed;

    /// <summary>Colours run from the left to the right, not downward.</summary>
    public bool IsAcross;
}
