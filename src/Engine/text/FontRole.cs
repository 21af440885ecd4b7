namespace Gorvath.Engine;

/// <summary>What a text is for. Each role has its typeface and weight, in every language.</summary>
public enum FontRole
{
    /// <summary>Running text.</summary>
    Text,

    /// <summary>Names, buttons, whatever stands out from the text.</summary>
    Strong,

    /// <summary>Figures that are read at a glance.</summary>
    Number,

    /// <summary>Headings, in small capitals.</summary>
    Title,

    /// <summary>The name of the game and other very large words.</summary>
    Logo,
}
