namespace Gorvath;

/// <summary>How a thing comes onto its cell.</summary>
public enum Appearance
{
    /// <summary>Out of the ground.</summary>
    Rises,

    /// <summary>From above.</summary>
    Falls,

    /// <summary>From a point to its full size.</summary>
    Spreads,

    /// <summary>Floats up and fades.</summary>
    Leaves,
}
