namespace Gorvath;

/// <summary>Who speaks, and what is said, asked and caused.</summary>
public sealed class Conversation
{
    /// <summary>The names of the speakers, by language.</summary>
    public readonly Dictionary<string, Dictionary<string, string>> speakers = [];

    /// <summary>Each goes from its first step to its last, or to a choice.</summary>
    public readonly Dictionary<string, List<DialogueStep>> sections = [];

    /// <summary>The section that begins.</summary>
    public string start = "";
}
