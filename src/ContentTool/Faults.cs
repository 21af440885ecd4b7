namespace Gorvath.ContentTool;

/// <summary>Everything that is wrong in one build, each with its place, so that a person mends all of it at once.</summary>
internal sealed class Faults
{
    private readonly SortedSet<(string File, int Line, string What)> all = [];

    public int Count => all.Count;

    /// <summary>Lines that the build shows as errors of their file.</summary>
    public IEnumerable<string> Lines => all.Select(static fault => $"{fault.File}({fault.Line}): error CONTENT: {fault.What}");

    public void Add(Place place, string what) => all.Add((place.File, place.Line, what));
}
