/*
 * Follows one pixel of a red shape through the game over effect to pin its timing: unchanged after
 * 0.5 seconds, half faded at 0.75, grey at 1.75. End brings the colour back at once, and a new
 * Begin waits its full time again.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class GameOverCameraFxTests : GameTest
{
    [Fact]
    public void The_picture_fades_to_grey_and_blurs()
    {
        var scene = new SceneObject("scene");
        // With its middle at -200 and a width of 400 it ends at mid-screen, where the blur is
        // measured.
        scene.AddNode("left", -200).Add(new Shade(Color.Hex(0xff0000), 400, 384));
        var fx = scene.Add<GameOverCameraFx>();
        World.Run(1);
        using var canvas = new OffscreenCanvas();
        Color At(int x)
        {
            canvas.DrawChanges();
            return canvas[x, 300];
        }
        var red = At(600);
        Assert.Equal((255, 0), (red.R, red.G));
        fx.Begin();
        World.Run(0.5f);
        Assert.Equal(red, At(600));
        World.Run(0.25f);
        Assert.InRange(At(600).G, 36, 40); // half way to 76
        World.Run(1);
        var gray = At(600);
        Assert.True(gray.R == gray.G && gray.G is >= 75 and <= 77, $"{gray}");
        Assert.InRange(At(Screen.PixelWidth / 2 + 2).G, 10, 60); // the edge spreads
        fx.End();
        Assert.Equal(red, At(600));
        fx.Begin();
        World.Run(0.4f);
        Assert.Equal(red, At(600)); // from the beginning
    }
}
