/*
 * Splits a line at white space into bare words and name=value options, and turns the options into
 * numbers, lists and slides on request. Options are read through Text, which notes the name as
 * known. EndOptions then rejects an option that was never asked for, so it must come after the
 * last read.
 */
using System.Globalization;

namespace Gorvath.Engine;

/// <summary>One line of a recipe: bare words, then options. Tells where it stands when something in it is wrong.</summary>
internal sealed class RecipeLine
{
    private readonly Dictionary<string, string> options = [];
    private readonly HashSet<string> known = [];

    public RecipeLine(string place, string text)
    {
        Place = place;
        IsIndented = text.Length > 0 && char.IsWhiteSpace(text[0]);
        foreach (string word in text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
        {
            int equals = word.IndexOf('=');
            // Only the first '=' divides, so a value may contain more of them; a word that begins
            // with '=' stays a bare word.
            if (equals <= 0) Words.Add(word);
            else if (!options.TryAdd(word[..equals], word[(equals + 1)..])) throw Fault($"'{word[..equals]}' stands there twice");
        }
    }

    public string Place { get; }
    public bool IsIndented { get; }
    public List<string> Words { get; } = [];

    /// <summary>
    /// Only builds the exception; the caller has to throw it.
    /// </summary>
    public FormatException Fault(string what) => new($"{Place}: {what}");

    /// <summary>
    /// The search skips word 0, the name of the clip or tone, and needs at least one word on the
    /// line.
    /// </summary>
    public bool Flag(string word) => Words.IndexOf(word, 1) > 0;

    public string Text(string name, string fallback = "")
    {
        known.Add(name);
        return options.GetValueOrDefault(name, fallback);
    }

    public float Number(string name, float fallback = 0, float low = float.MinValue, float high = float.MaxValue)
    {
        string text = Text(name);
        // An option left empty, as in "vol=", counts as not given; the fallback is not held
        // against the range.
        if (text.Length == 0) return fallback;
        float value = Parse(name, text);
        if (value < low || value > high) throw Fault($"{name}={text} must lie between {low} and {high}");
        return value;
    }

    /// <summary>Numbers with a comma between them; what is not given keeps its fallback.</summary>
    public float[] Numbers(string name, params float[] fallback)
    {
        string text = Text(name);
        if (text.Length == 0) return fallback;
        var parts = text.Split(',');
        if (parts.Length > fallback.Length) throw Fault($"{name} takes {fallback.Length} numbers at most, not {text}");
        // With fallbacks 0 and 5, "0.3" gives 0.3 and 5. An empty part between commas is a fault,
        // not a fallback.
        return [.. fallback.Select((value, i) => i < parts.Length ? Parse(name, parts[i]) : value)];
    }

    /// <summary>Hertz, notes or factors with ">" between them, and "@" before the seconds that the way takes.</summary>
    public Slide? Slide(string name)
    {
        string text = Text(name);
        if (text.Length == 0) return null;
        var parts = text.Split('@');
        if (parts.Length > 2) throw Fault($"{name}={text} names its time twice");
        float[] points = [.. parts[0].Split('>').Select(point => MusicScale.TryPitch(point, out float pitch) ? MusicScale.Hertz(pitch) : Parse(name, point))];
        return new Slide(points, parts.Length == 2 ? Parse(name, parts[1]) : 0) { IsTuned = MusicScale.TryPitch(parts[0].Split('>')[0], out _) };
    }

    /// <summary>Call it when all options have been asked for.</summary>
    public void EndOptions()
    {
        string? strange = options.Keys.FirstOrDefault(option => !known.Contains(option));
        if (strange != null) throw Fault($"there is no option '{strange}' here, but {string.Join(", ", known.Order(StringComparer.Ordinal))}");
    }

    /// <summary>
    /// The invariant culture keeps the decimal point the same on every machine.
    /// </summary>
    private float Parse(string name, string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value : throw Fault($"{name}: '{text}' is no number");
}
