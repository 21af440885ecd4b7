namespace Gorvath.Engine;

/// <summary>What a layer of a picture shows.</summary>
public enum LayerKind : byte
{
    Silhouette,

    /// <summary>Another picture.</summary>
    Picture,

    /// <summary>A box with round corners; fills the picture.</summary>
    Box,

    /// <summary>A circle or oval.</summary>
    Disc,

    /// <summary>Light that fades outward.</summary>
    Glow,

    /// <summary>A line from the left to the right edge.</summary>
    Line,

    /// <summary>A triangle that points up.</summary>
    Triangle,

    /// <summary>A box whose ends run out into points.</summary>
    Lozenge,

    /// <summary>A band with folded ends, for titles.</summary>
    Ribbon,

    /// <summary>Small holes and stains of worn stone.</summary>
    Speckles,

    /// <summary>Thin branching lines of broken stone.</summary>
    Cracks,

    /// <summary>A number or a few letters.</summary>
    Word,

    /// <summary>The shadow of a thing that stands on the ground.</summary>
    Shadow,
}
