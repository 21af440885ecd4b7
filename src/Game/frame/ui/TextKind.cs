namespace Gorvath;

/// <summary>What a text of the interface is for; its letters follow from that.</summary>
public enum TextKind
{
    /// <summary>The name of a window.</summary>
    Title,

    /// <summary>A part of a window.</summary>
    Heading,

    /// <summary>Running text.</summary>
    Body,

    /// <summary>What stands before a value.</summary>
    Name,

    /// <summary>The value itself: numbers and short words.</summary>
    Value,

    /// <summary>On the board: it must be read on any ground.</summary>
    Number,

    /// <summary>Remarks that nobody must read.</summary>
    Small,

    /// <summary>What somebody says, and questions to the player.</summary>
    Story,

    /// <summary>On the one golden plate of a screen.</summary>
    Plate,

    /// <summary>On all other buttons.</summary>
    Button,
}
