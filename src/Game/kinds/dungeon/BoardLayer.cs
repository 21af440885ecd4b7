namespace Gorvath;

/// <summary>What lies above what on a board, from below.</summary>
public enum BoardLayer
{
    /// <summary>The floor.</summary>
    Tiles,

    /// <summary>People, monsters, and what they leave.</summary>
    Things,

    /// <summary>Covers, and the traps and devices that fill a whole cell.</summary>
    Covers,

    /// <summary>What can be chosen now: above the shade that dims the rest.</summary>
    Choice,

    /// <summary>Marks and effects that nothing hides.</summary>
    Effects,
}
