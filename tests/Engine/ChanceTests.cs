/*
 * Checks which bounds Chance.Range can reach, for whole numbers by 200 draws and for fractions by
 * fixing the draw.
 */
using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

public sealed class ChanceTests
{
    [Fact]
    public void Whole_numbers_leave_out_their_upper_bound_and_fractions_reach_both()
    {
        var chance = new Chance(1);
        Assert.Equal([2, 3, 4], Enumerable.Range(0, 200).Select(_ => chance.Range(2, 5)).Distinct().Order());
        Assert.Equal((2f, 5f), (new Fixed(0).Range(2f, 5f), new Fixed(1).Range(2f, 5f)));
        Assert.Equal((7, 7, 7f), (chance.Range(7, 7), chance.Range(7, 3), chance.Range(7f, 3f))); // an empty range
    }

    /// <summary>
    /// Fraction 0 must give the lower bound 2, and 1 the upper bound 5.
    /// </summary>
    private sealed class Fixed(float fraction) : Chance
    {
        public override float Fraction() => fraction;
    }
}
