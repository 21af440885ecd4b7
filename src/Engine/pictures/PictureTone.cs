namespace Gorvath.Engine;

/// <summary>A change of all colours of a picture.</summary>
public enum PictureTone
{
    None,

    /// <summary>Grey and half dark: it can't be used.</summary>
    Dim,

    /// <summary>Lighter: the pointer is over it.</summary>
    Bright,

    /// <summary>Darker: it is pressed.</summary>
    Deep,

    /// <summary>Without colour, but as light as before.</summary>
    Grey,

    /// <summary>Carved from stone, whatever colours it had.</summary>
    Stone,

    /// <summary>Like the floor on which it lies: it does nothing any more.</summary>
    Spent,
}
