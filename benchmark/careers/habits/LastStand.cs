using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>No way out is open, and nobody is left whom he could afford: he tries it all the same.</summary>
internal sealed class LastStand(Hand hand) : IHabit
{
    public bool Act() => Tactics.Forced() is { } duel && hand.Click(duel.Foe.Owner);
}
