using System.Globalization;
using System.Text;

namespace Gorvath.Engine;

/// <summary>
/// A text with colour marks taken apart: [ffb30e] starts a colour, [-] goes back to the one before. All other
/// brackets are text.
/// </summary>
internal sealed class ColorMarks
{
    private readonly List<(int Start, Color? Color)> spans = [];
    private readonly List<int>? places;

    public ColorMarks(string source, bool isOn)
    {
        Source = source;
        Text = source;
        if (!isOn || !source.Contains('[')) return;
        var text = new StringBuilder(source.Length);
        var open = new Stack<Color>();
        places = [];
        for (int i = 0; i < source.Length;)
        {
            int length = MarkAt(source.AsSpan(i), out var color);
            if (length == 0)
            {
                places.Add(i);
                text.Append(source[i++]);
                continue;
            }
            if (color is { } started) open.Push(started);
            else open.TryPop(out _);
            spans.Add((text.Length, open.TryPeek(out var current) ? current : null));
            i += length;
        }
        Text = text.ToString();
    }

    public string Source { get; }

    /// <summary>What is shown.</summary>
    public string Text { get; }

    /// <summary>Where the colour changes; null is the text's own colour.</summary>
    public IReadOnlyList<(int Start, Color? Color)> Spans => spans;

    /// <summary>The beginning of the source that shows so many characters.</summary>
    public string SourceUpTo(int count) =>
        count >= Text.Length ? Source : count == 0 ? "" : Source[..((places?[count - 1] ?? count - 1) + 1)];

    private static int MarkAt(ReadOnlySpan<char> rest, out Color? color)
    {
        color = null;
        if (rest.StartsWith("[-]")) return 3;
        if (rest.Length < 8 || rest[0] != '[' || rest[7] != ']') return 0;
        if (!uint.TryParse(rest[1..7], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint rgb)) return 0;
        color = Color.Hex(rgb);
        return 8;
    }
}
