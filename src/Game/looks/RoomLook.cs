using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// A dark room of bricks that stays behind boards and windows: its own hue, and a few large shapes at the sides that
/// are felt rather than seen.
/// </summary>
public sealed class RoomLook(Color light, Color dark, params string[] shapes) : Look
{
    public override void Draw(Painter painter, Vector2 size)
    {
        var grain = new Grain(7);
        var whole = Box.Around(Vector2.Zero, size);
        painter.FillBox(whole, Brush.Round(0, 0, size.X * 0.6f, light, Color.Lerp(light, dark, 0.5f), dark));
        int row = 0;
        for (float y = whole.Bottom; y < whole.Top; y += 26, row++)
        {
            for (float x = whole.Left - 14 + row % 2 * 14; x < whole.Right; x += 28)
                painter.FillBox(new Box(x + 1, y + 1, x + 27, y + 25), Color.White.WithAlpha(grain.Next(0.006f, 0.034f)), 3);
        }
        var ghostly = Color.Lerp(light, Color.White, 0.35f);
        for (int i = 0; i < shapes.Length; i++)
        {
            float side = i % 2 == 0 ? -1 : 1, height = i < 2 ? 66 : -86;
            painter.Silhouette(shapes[i], side * (size.X / 2 - 64), height, 150, ghostly.WithAlpha(0.13f), ghostly.WithAlpha(0.03f), 0, isFlipped: side > 0);
        }
        painter.Vignette(whole, 0.35f);
    }
}
