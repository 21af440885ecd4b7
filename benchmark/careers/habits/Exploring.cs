/*
 * Clicks one cover for each call of Act, picked by choice among those with empty clearObjs, or
 * among all if none is.
 */
using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>Opens covers, those without a mark first.</summary>
internal sealed class Exploring(Hand hand, Chance choice) : IHabit
{
    public bool Act()
    {
        var covers = Sight.Covers;
        var clean = covers.FindAll(static cover => cover.clearObjs.Count == 0);
        if (clean.Count > 0) covers = clean;
        return covers.Count > 0 && hand.Click(choice.Pick(covers).Owner);
    }
}
