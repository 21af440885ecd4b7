using System.Globalization;
using System.Text;

namespace Gorvath.Engine;

/// <summary>
/// Settings, flags and counters by key: whole numbers, fractions and texts. Changes reach the disk at the end of the
/// frame, or at once with <see cref="Save"/>.
/// </summary>
public static class Preferences
{
    private static readonly KeptFile Kept = new("preferences.txt", isAlwaysSummed: true);

    private const double SecondsToNextTry = 5;

    private static SortedDictionary<string, string>? values;
    private static bool isChanged;
    private static double nextTry;

    /// <summary>The file is there and can't be opened. It stays as it is, and nothing is kept until the next start.</summary>
    public static bool IsLocked { get; private set; }

    private static SortedDictionary<string, string> Values => values ??= Read();

    public static bool Has(string key) => Values.ContainsKey(key);

    public static void Delete(string key) => isChanged |= Values.Remove(key);

    public static int GetInt(string key, int fallback = 0) =>
        int.TryParse(Values.GetValueOrDefault(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : fallback;

    public static float GetFloat(string key, float fallback = 0) =>
        float.TryParse(Values.GetValueOrDefault(key), NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value : fallback;

    public static string GetString(string key, string fallback = "") => Values.GetValueOrDefault(key, fallback);

    public static void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetFloat(string key, float value) => SetString(key, value.ToString("R", CultureInfo.InvariantCulture));

    public static void SetString(string key, string value)
    {
        if (Values.TryGetValue(key, out string? old) && old == value) return;
        Values[key] = value;
        isChanged = true;
    }

    /// <summary>Writes what has changed. A full disk is told in the log; the values stay and are written again some seconds later.</summary>
    /// <param name="isLast">There may be no further frame.</param>
    public static void Save(bool isLast = false)
    {
        if (!isChanged || Clock.RealTime < nextTry && !isLast) return;
        var text = new StringBuilder();
        foreach (var (key, value) in Values) text.Append(Escape(key)).Append('=').Append(Escape(value)).Append('\n');
        try
        {
            Kept.Write(text.ToString());
            isChanged = false;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            nextTry = Clock.RealTime + SecondsToNextTry;
            Log.Error("The settings can't be saved", e);
        }
    }

    /// <summary>Reads them anew on the next use; changes that were not saved are lost.</summary>
    public static void Forget()
    {
        values = null;
        isChanged = false;
        nextTry = 0;
    }

    private static SortedDictionary<string, string> Read()
    {
        var read = new SortedDictionary<string, string>(StringComparer.Ordinal);
        try
        {
            IsLocked = false;
            string? text = Kept.Read(static text => text.Contains('='));
            if (text is null && Kept.Exists)
            {
                Log.Error("The settings are damaged");
                Kept.PutAside();
            }
            foreach (string line in (text ?? "").Split('\n'))
            {
                int equals = line.IndexOf('=');
                if (equals > 0) read[Unescape(line[..equals])] = Unescape(line[(equals + 1)..]);
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            IsLocked = true;
            Log.Error("The settings can't be opened", e);
        }
        return read;
    }

    private static string Escape(string text) =>
        text.Replace("\\", "\\\\").Replace("\n", "\\n").Replace("\r", "\\r").Replace("=", "\\e");

    private static string Unescape(string text)
    {
        if (!text.Contains('\\')) return text;
        var plain = new StringBuilder(text.Length);
        for (int i = 0; i < text.Length; i++)
        {
            if (text[i] != '\\' || i == text.Length - 1) plain.Append(text[i]);
            else plain.Append(text[++i] switch { 'n' => '\n', 'r' => '\r', 'e' => '=', var other => other });
        }
        return plain.ToString();
    }
}
