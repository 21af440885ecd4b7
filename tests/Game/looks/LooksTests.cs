using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class LooksTests : GameTest
{
    /// <summary>Nothing is meant to be seen of these.</summary>
    private static readonly string[] Empty = ["none", "slot_bg_none"];
    private static readonly Color Ground = Color.Hex(0x5a7a3c); // no picture is just that

    /// <summary>A wrong name inside a picture is an error in the log, which fails the test.</summary>
    [Theory]
    [InlineData(1024, 768)]
    [InlineData(2560, 1080)]
    public void Every_picture_of_the_game_shows_something(int width, int height)
    {
        Screen.Resize(width, height);
        Looks.Register();
        var empty = new List<string>();
        foreach (var picture in Pictures.All)
        {
            World.Reset();
            float scale = 48 / MathF.Max(picture.Size.X, picture.Size.Y);
            new SceneObject("ground").Add(new Shade(Ground, 100, 100));
            new SceneObject(picture.Name).Add(new Sprite(picture.Name, picture.Size.X * scale, picture.Size.Y * scale));
            World.Frame();
            using var canvas = new OffscreenCanvas();
            canvas.DrawAll();
            if (!HasColor(canvas)) empty.Add(picture.Name);
        }
        Assert.Equal(Empty, empty.Order());
        Screen.Resize(1366, 768);
    }

    private static bool HasColor(OffscreenCanvas canvas)
    {
        int reach = (int)(24 * Screen.PixelsPerUnit);
        for (int x = -reach; x < reach; x += 3)
        {
            for (int y = -reach; y < reach; y += 3)
            {
                if (canvas[Screen.PixelWidth / 2 + x, Screen.PixelHeight / 2 + y] != Ground) return true;
            }
        }
        return false;
    }
}
