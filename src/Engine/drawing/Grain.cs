namespace Gorvath.Engine;

/// <summary>
/// The chance within one picture: the same seed always gives the same stones, at any size and in any order of drawing.
/// </summary>
public struct Grain(int seed)
{
    private uint state = (uint)seed * 2654435769u + 0x9e3779b9u;

    public float Next(float from, float to)
    {
        state += 0x9e3779b9u;
        uint mixed = (state ^ (state >> 16)) * 0x85ebca6bu;
        mixed = (mixed ^ (mixed >> 13)) * 0xc2b2ae35u;
        mixed ^= mixed >> 16;
        return from + (to - from) * (mixed >> 8) / (1 << 24);
    }

    public int Next(int from, int to) => from + (int)(Next(0f, 1f) * (to - from));
}
