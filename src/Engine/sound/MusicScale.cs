namespace Gorvath.Engine;

/// <summary>The notes of a key, such as "d-dorian".</summary>
internal sealed class MusicScale
{
    private static readonly Dictionary<string, int[]> Modes = new()
    {
        ["major"] = [0, 2, 4, 5, 7, 9, 11],
        ["minor"] = [0, 2, 3, 5, 7, 8, 10],
        ["dorian"] = [0, 2, 3, 5, 7, 9, 10],
        ["phrygian"] = [0, 1, 3, 5, 7, 8, 10],
        ["lydian"] = [0, 2, 4, 6, 7, 9, 11],
        ["mixolydian"] = [0, 2, 4, 5, 7, 9, 10],
        ["harmonic"] = [0, 2, 3, 5, 7, 8, 11],
        ["hijaz"] = [0, 1, 4, 5, 7, 8, 10],
    };

    private readonly bool[] has = new bool[12];

    private MusicScale(int root, int[] steps)
    {
        Root = root;
        foreach (int step in steps) has[(root + step) % 12] = true;
    }

    /// <summary>0 is C.</summary>
    public int Root { get; }

    public bool Has(int pitch) => has[(pitch % 12 + 12) % 12];

    public static MusicScale? Find(string name)
    {
        int dash = name.IndexOf('-');
        if (dash < 0 || !Modes.TryGetValue(name[(dash + 1)..], out var steps)) return null;
        return TryClass(name[..dash], out int root) ? new MusicScale(root, steps) : null;
    }

    public static IEnumerable<string> ModeNames => Modes.Keys;

    /// <summary>Half tones above a root of the key, going up by its notes: step 1 is the root, 8 the octave.</summary>
    public int Above(int root, int step)
    {
        int pitch = root;
        for (int left = (step - 1) % 7; left > 0; left--)
        {
            do pitch++;
            while (!Has(pitch));
        }
        return pitch - root + (step - 1) / 7 * 12;
    }

    /// <summary>"f#" is 6.</summary>
    public static bool TryClass(string name, out int pitch)
    {
        pitch = name.Length == 0 ? -1 : name[0] switch { 'c' => 0, 'd' => 2, 'e' => 4, 'f' => 5, 'g' => 7, 'a' => 9, 'b' => 11, _ => -1 };
        if (pitch < 0 || name.Length > 2) return false;
        if (name.Length == 1) return true;
        pitch = (pitch + (name[1] == '#' ? 1 : 11)) % 12;
        return name[1] is '#' or 'b';
    }

    /// <summary>"c4", the middle C, is 60.</summary>
    public static bool TryPitch(string name, out float pitch)
    {
        pitch = 0;
        if (name.Length < 2 || !char.IsAsciiDigit(name[^1]) || !TryClass(name[..^1], out int tone)) return false;
        // A flat C belongs to the octave that its letter names, and so does a sharp B.
        int octave = name[^1] - '0' + (name.StartsWith("cb", StringComparison.Ordinal) ? -1 : name.StartsWith("b#", StringComparison.Ordinal) ? 1 : 0);
        pitch = tone + 12 * (octave + 1);
        return true;
    }

    public static float Hertz(float pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12);
}
