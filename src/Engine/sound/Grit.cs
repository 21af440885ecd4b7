namespace Gorvath.Engine;

/// <summary>
/// The noise inside a clip: the same numbers for the same seed on every machine, so that a clip always
/// sounds the same and a length of silence never takes a number from the game's chance.
/// </summary>
internal struct Grit(uint seed)
{
    private uint state = seed == 0 ? 1 : seed;

    /// <summary>From -1 to 1.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state * (1f / int.MaxValue);
    }

    /// <summary>FNV-1a: each text has a noise of its own, and always the same.</summary>
    public static uint Seed(string text)
    {
        uint hash = 2166136261;
        foreach (char c in text) hash = (hash ^ c) * 16777619;
        return hash;
    }
}
