/*
 * Follows one PositionTween through waiting, going, returning and being reset, with game time
 * moved on by World.Run. The steps build on each other: each starts where the last one left the
 * object and the count of arrivals.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

public sealed class TweenTests : GameTest
{
    [Fact]
    public void It_waits_goes_there_tells_and_comes_back()
    {
        int arrivals = 0;
        var one = new SceneObject("one");
        var tween = one.Add(new PositionTween { To = new Vector2(60, 0), Delay = 0.5f, Finished = () => arrivals++ });
        World.Run(1);
        Assert.Equal(0, one.Position.X); // nobody has played it

        tween.PlayForward();
        World.Run(0.5f);
        Assert.Equal(0, one.Position.X);
        World.Run(0.5f);
        // Half a second after the delay it is halfway to 60; the tolerance is about a sixtieth of
        // the way.
        Assert.Equal(30, one.Position.X, 1.01f);
        World.Run(0.6f);
        Assert.Equal((60, 1), (one.Position.X, arrivals));

        tween.PlayReverse();
        // Long enough for the delay and the way back, and the return counts as an arrival too.
        World.Run(1.6f);
        Assert.Equal((0, 2), (one.Position.X, arrivals));

        tween.PlayForward();
        World.Run(1);
        // Stopped on its way: the object is back at 0 at once or soon after, and no arrival is
        // told.
        tween.Reset();
        World.Run(1);
        Assert.Equal((0, 2), (one.Position.X, arrivals));
    }
}
