/*
 * Checks how Screen fits its canvas into windows of different shapes, and that pixels and canvas
 * units convert both ways.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

public sealed class ScreenTests : GameTest
{
    [Theory]
    [InlineData(1366, 768, 683, 0)]
    [InlineData(2560, 1080, 910.2f, 0)]
    [InlineData(1024, 1024, 512, 128)] // bars above and below
    public void The_canvas_is_384_high_and_at_least_512_wide(int width, int height, float units, float bar)
    {
        Screen.Resize(width, height);
        // 2560 / 1080 * 384 gives 910.2 units. A square window would give 384, so the minimum of
        // 512 holds: two pixels a unit, 768 rows used, and 128 left over at each end.
        Assert.Equal(units, Screen.CanvasWidth, 0.1f);
        Assert.Equal(new Vector2(0, 192), Screen.ToCanvas(width / 2f, bar));
        Assert.Equal(new Vector2(width / 2f, bar), Screen.ToPixels(new Vector2(0, 192)));
    }
}
