using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Only what always happens happens; of several, the first is taken.</summary>
internal sealed class Certain : Chance
{
    /// <summary>Another one than the first is taken; the last, when there are not so many.</summary>
    public int Nth { get; init; }

    public override float Fraction() => 1;

    public override int Range(int from, int to) => Math.Max(Math.Min(from + Nth, to - 1), from);
}
