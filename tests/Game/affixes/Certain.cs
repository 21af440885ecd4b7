using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Only what always happens happens; of several, the first is taken.</summary>
internal sealed class Certain : Chance
{
    public override float Fraction() => 1;

    public override int Range(int from, int to) => from;
}
