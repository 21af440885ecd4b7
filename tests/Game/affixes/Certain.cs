using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Only what always happens happens; of several, the first is taken.</summary>
internal sealed class Certain : Chance
{
    /// <summary>Another one than the first is taken; the last, when there are not so many.</summary>
    public int Nth { get; init; }

    /// <summary>What is at least as likely happens, too; with 0, all that can happen at all.</summary>
    public float Fate { get; init; } = 1;

    public override float Fraction() => Fate;

    public override int Range(int from, int to) => Math.Max(Math.Min(from + Nth, to - 1), from);
}
