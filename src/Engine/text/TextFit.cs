namespace Gorvath.Engine;

/// <summary>What a text does when it is longer than its place.</summary>
public enum TextFit
{
    /// <summary>It has no limits: the place follows the text.</summary>
    Free,

    /// <summary>It wraps at the width and grows downward.</summary>
    Grow,

    /// <summary>It wraps, and its letters become smaller until it fits into width and height.</summary>
    Shrink,

    /// <summary>It wraps, and what does not fit into width and height is cut off with an ellipsis.</summary>
    Clamp,
}
