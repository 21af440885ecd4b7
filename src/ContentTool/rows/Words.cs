/*
 * Walks once over the characters of a line, with one flag for being inside quotes and another for
 * having begun a word.
 */
using System.Text;

namespace Gorvath.ContentTool;

/// <summary>Splits a line at its spaces; text in double quotes stays together.</summary>
internal static class Words
{
    public static List<string> Split(string line)
    {
        var words = new List<string>();
        var word = new StringBuilder();
        bool isQuoted = false, hasWord = false;
        foreach (char c in line)
        {
            if (c == '"')
            {
                isQuoted = !isQuoted;
                // A quote begins a word even with nothing in it: a "" b gives a, an empty word and
                // b.
                hasWord = true;
            }
            else if (!isQuoted && char.IsWhiteSpace(c))
            {
                if (hasWord) words.Add(word.ToString());
                word.Clear();
                hasWord = false;
            }
            else
            {
                word.Append(c);
                hasWord = true;
            }
        }
        if (hasWord) words.Add(word.ToString());
        return words;
    }
}
