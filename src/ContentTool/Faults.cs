namespace Gorvath.ContentTool;

/// <summary>Everything that is wrong in one build, each with its place, so that a person mends all of it at once.</summary>
/// <param name="isComplete">Off while content is still being written: what nobody has written yet is a warning then.</param>
internal sealed class Faults(bool isComplete = true)
{
    private readonly SortedSet<(string File, int Line, string What)> all = [], notes = [];

    public int Count => all.Count;

    /// <summary>Lines that the build shows as errors of their file.</summary>
    public IEnumerable<string> Lines => all.Select(static fault => Line(fault, "error"));

    /// <summary>What does not stop the build yet.</summary>
    public IEnumerable<string> Notes => notes.Select(static note => Line(note, "warning"));

    public void Add(Place place, string what) => all.Add((place.File, place.Line, what));

    /// <param name="text">File, line and fault in one, as in "pictures/gods.txt(3): …".</param>
    public void Add(string folder, string text)
    {
        int open = text.IndexOf('('), close = text.IndexOf("): ", StringComparison.Ordinal);
        Add(new Place(Path.Combine(folder, text[..open]), int.Parse(text[(open + 1)..close])), text[(close + 3)..]);
    }

    /// <summary>Names that are used and stand for nothing yet, all in one line.</summary>
    public void AddMissing(string place, string what, IEnumerable<string> names)
    {
        string list = string.Join(", ", names.Distinct().Order(StringComparer.Ordinal));
        if (list != "") (isComplete ? all : notes).Add((place, 1, $"{what}: {list}"));
    }

    private static string Line((string File, int Line, string What) fault, string kind) => $"{fault.File}({fault.Line}): {kind} CONTENT: {fault.What}";
}
