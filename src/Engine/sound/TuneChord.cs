namespace Gorvath.Engine;

/// <summary>What the steps "1 3 5" of a pattern mean in its bar. The third and the rest come from the key, unless it names its own.</summary>
internal readonly record struct TuneChord(int Root, int Third, bool HasSeventh)
{
    private static readonly int[] Strange = [0, 2, 4, 5, 7, 9, 10];

    /// <summary>"a", "bb", "eM" with a major third, "dm" with a minor one, "g7".</summary>
    public static TuneChord? Find(string text)
    {
        bool hasSeventh = text.EndsWith('7');
        if (hasSeventh) text = text[..^1];
        int third = text.EndsWith('M') ? 4 : text.EndsWith('m') ? 3 : 0;
        if (third > 0) text = text[..^1];
        return MusicScale.TryClass(text, out int root) ? new TuneChord(root, third, hasSeventh) : null;
    }

    /// <summary>Half tones from the root to a step of the scale above it.</summary>
    public int Above(MusicScale scale, int step)
    {
        int octaves = (step - 1) / 7 * 12;
        if (Third > 0 && (step - 1) % 7 == 2) return Third + octaves;
        return scale.Has(Root) ? scale.Above(Root, step) : Strange[(step - 1) % 7] + octaves;
    }
}
