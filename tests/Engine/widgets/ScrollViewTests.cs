/*
 * Checks where a ScrollView comes to rest after the wheel and after a drag. Make builds a column
 * of rows twice as high as the view and starts it at the top, so both tests know the range of the
 * offset: 40 to 140. Input is fed as events, and then World.Run gives the view time to settle.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

public sealed class ScrollViewTests : GameTest
{
    /// <summary>Ten rows of 20 units in a view of 100.</summary>
    private static ScrollView Make()
    {
        ScrollView view = null!;
        Templates.Make(() =>
        {
            var root = new SceneObject("view");
            var content = new SceneObject("content", root);
            // Positions are the middles of the rows, so the content reaches from 10 down to -190.
            for (int i = 0; i < 10; i++) new SceneObject($"row{i}", content) { Position = new Vector2(0, -20 * i) }.Add(new Shade(Color.White, 80, 20));
            view = root.Add(new ScrollView { ViewSize = new Vector2(80, 100) });
            return root;
        });
        World.Frame();
        view.ResetOffset();
        return view;
    }

    [Fact]
    public void It_stops_at_both_ends()
    {
        var view = Make();
        // The view's upper edge is at 50 and the content's at 10, which makes 40. At the other
        // end, -190 has to come up to -50, which makes 140.
        Assert.Equal(40, view.Offset.Y); // the first row at the top
        // Far more than the 100 units there are, so only the stop can end it.
        Input.Feed(InputEvent.Wheel(Vector2.Zero, -30));
        World.Run(2);
        Assert.Equal(140, view.Offset.Y);
        Assert.Equal(1, view.Share.Y);
        Input.Feed(InputEvent.Wheel(Vector2.Zero, 30));
        World.Run(2);
        Assert.Equal(40, view.Offset.Y);
    }

    [Fact]
    public void Dragged_beyond_its_end_it_springs_back()
    {
        var view = Make();
        string told = "";
        view.DragStarted = () => told += "start ";
        view.DragFinished = () => told += "end";
        Input.Feed(InputEvent.Press(Vector2.Zero));
        Input.Feed(InputEvent.Move(new Vector2(0, -40)));
        World.Frame();
        // Still held down here, so the view may follow the pointer beyond its end; it springs back
        // only after the release.
        Assert.True(view.Offset.Y < 40);
        Input.Feed(InputEvent.Release(new Vector2(0, -40)));
        World.Run(2);
        Assert.Equal(40, view.Offset.Y);
        // One string for both calls shows their order and that each came once.
        Assert.Equal("start end", told);
    }
}
