namespace Gorvath;

/// <summary>A line of a section, with what stands below it.</summary>
public sealed class DialogueStep(DialogueStepType type, string target, string value, int line)
{
    public readonly DialogueStepType type = type;

    /// <summary>The speaker, the section to go on with, the result, the condition or the hero.</summary>
    public readonly string target = target;

    /// <summary>The value of a result; the attribute and the points of what a hero gets for ever.</summary>
    public readonly string value = value;

    public readonly int line = line;

    /// <summary>By language, as in the file: "en", "zh" and those that are translated.</summary>
    public readonly Dictionary<string, string> texts = [];

    /// <summary>All of them must hold. A choice for which they don't stays in sight, dim.</summary>
    public DialogueTerm[] terms = [];

    /// <summary>A choice that makes no sense else is not seen.</summary>
    public DialogueTerm[] seenIf = [];

    /// <summary>It can't be made while nothing that it gives can come.</summary>
    public bool isForUse;
}
