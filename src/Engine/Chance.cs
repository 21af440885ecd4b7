namespace Gorvath.Engine;

/// <summary>
/// A stream of chance. Rules and looks draw from different ones, so that a new particle never changes a level.
/// Unseeded in play; a test puts a seeded stream, or one that answers what the test wants, in its place.
/// </summary>
public class Chance
{
    private const int FractionSteps = 1 << 24; // every step is exact in single precision

    private readonly Random random;

    public Chance() => random = new Random();

    public Chance(int seed) => random = new Random(seed);

    public static Chance Rules { get; set; } = new();
    public static Chance Looks { get; set; } = new();

    /// <summary>From 0 to 1, both ends included.</summary>
    public virtual float Fraction() => random.Next(FractionSteps + 1) / (float)FractionSteps;

    /// <summary>A whole number from <paramref name="from"/> up to, but without, <paramref name="to"/>. An empty range gives its lower bound.</summary>
    public virtual int Range(int from, int to) => to > from ? (int)random.NextInt64(from, to) : from;

    /// <summary>Both ends included. An empty range gives its lower bound.</summary>
    public float Range(float from, float to) => to > from ? from + (to - from) * Fraction() : from;

    public T Pick<T>(IReadOnlyList<T> list) => list[Range(0, list.Count)];
}
