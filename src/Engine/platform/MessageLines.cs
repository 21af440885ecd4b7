using System.Text;

namespace Gorvath.Engine;

/// <summary>Some systems show a message in lines as long as they come, and a small screen cuts them off.</summary>
internal static class MessageLines
{
    private const int Width = 56;

    /// <summary>At spaces, between Chinese characters, and behind the slashes of a path.</summary>
    public static string Break(string text)
    {
        var lines = new StringBuilder();
        foreach (string paragraph in text.Split('\n'))
        {
            int from = 0;
            while (End(paragraph, from) is var end && end < paragraph.Length)
            {
                lines.Append(paragraph.AsSpan(from, end - from).TrimEnd()).Append('\n');
                from = end;
            }
            lines.Append(paragraph.AsSpan(from)).Append('\n');
        }
        return lines.ToString(0, lines.Length - 1);
    }

    /// <summary>Where the next line begins.</summary>
    private static int End(string text, int from)
    {
        int place = from, width = 0, end = from;
        for (; place < text.Length; place++)
        {
            width += IsWide(text[place]) ? 2 : 1;
            if (width > Width) return end > from ? end : place;
            if (text[place] is ' ' or '/' or '\\' || IsWide(text[place]) && !(place + 1 < text.Length && text[place + 1] is '，' or '。' or '：' or '、'))
                end = place + 1;
        }
        return place;
    }

    private static bool IsWide(char sign) => sign >= '\u2e80';
}
