namespace Gorvath.Benchmark;

/// <summary>Strikes the one whom it is time to strike.</summary>
internal sealed class Fighting(Hand hand) : IHabit
{
    public bool Act() => Tactics.Next() is { } duel && hand.Click(duel.Foe.Owner);
}
