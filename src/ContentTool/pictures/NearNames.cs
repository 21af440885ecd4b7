namespace Gorvath.ContentTool;

/// <summary>Finds the names that someone may have meant.</summary>
internal static class NearNames
{
    /// <summary>" (near: bear-head, boar-head)", or nothing when no name comes close.</summary>
    public static string Hint(string wanted, IEnumerable<string> names, int most = 5)
    {
        var near = names.Select(name => (name, distance: Distance(wanted, name))).Where(static pair => pair.distance < 1)
            .OrderBy(static pair => pair.distance).ThenBy(static pair => pair.name, StringComparer.Ordinal).Take(most).Select(static pair => pair.name);
        string list = string.Join(", ", near);
        return list == "" ? "" : $" (near: {list})";
    }

    /// <summary>0 is the same name; from 1 on they have nothing to do with each other. A shared word counts for much.</summary>
    private static float Distance(string one, string other)
    {
        string[] words = one.Split('-', '_'), others = other.Split('-', '_');
        int shared = words.Count(word => word.Length > 2 && others.Contains(word));
        float byWords = shared == 0 ? 1 : 1 - 0.9f * shared / Math.Max(words.Length, others.Length);
        return Math.Min(byWords, Edits(one, other) / (0.5f * Math.Max(one.Length, other.Length)));
    }

    /// <summary>Letters to change, add or take away.</summary>
    private static int Edits(string one, string other)
    {
        int[] row = [.. Enumerable.Range(0, other.Length + 1)];
        for (int i = 1; i <= one.Length; i++)
        {
            int diagonal = row[0];
            row[0] = i;
            for (int k = 1; k <= other.Length; k++)
            {
                int above = row[k];
                row[k] = Math.Min(Math.Min(above, row[k - 1]) + 1, diagonal + (one[i - 1] == other[k - 1] ? 0 : 1));
                diagonal = above;
            }
        }
        return row[^1];
    }
}
