using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Behind the verses of a won run: the way on which the story began, at dawn and in the other direction. Somebody has waited.</summary>
public sealed class HomecomingLook : Look
{
    /// <summary>From the middle of the first picture to the right: the verses stand on the left.</summary>
    private const float Aside = 66;

    private const float SunX = 160, SunY = 34;

    private static readonly Color Gold = Color.Hex(0xffd98a), Rose = Color.Hex(0xff9a6a);

    public override void Draw(Painter painter, Vector2 size)
    {
        var grain = new Grain(21);
        var whole = Box.Around(Vector2.Zero, size);
        NightSky.Draw(painter, size, ref grain);
        painter.Glow(SunX, SunY - 20, 560, Rose.WithAlpha(0.85f), 230);
        painter.Glow(SunX, SunY - 10, 300, Gold.WithAlpha(0.9f), 170);
        RaysLook.Draw(painter, SunX, SunY, 420);
        painter.FillDisc(SunX, SunY, 50, Brush.Down(SunY + 50, SunY - 50, Color.Hex(0xfffbe8), Color.Hex(0xffc860)));
        NightSky.Mountains(painter, size);
        painter.Glow(SunX, 10, 230, Gold.WithAlpha(0.5f), 50);
        using (painter.At(Aside, 0)) DepartureLook.DrawWay(painter, size + new Vector2(2 * Aside, 0), ref grain);

        // The first light runs down the way.
        painter.Glow(SunX, 14, 210, Gold.WithAlpha(0.4f), 46);
        painter.Glow(SunX - 30, -70, 150, Rose.WithAlpha(0.26f), 100);
        painter.Silhouette("cat", 131, -60, 30, Color.Hex(0x7a5a64), Color.Hex(0x2c2030), 0.9f, isFlipped: true);
        Wanderer.Draw(painter, 62, -170, 122);
        painter.Fill(Shape.Box(whole), Brush.Along(new(-size.X / 2, 0), new(60, 0), Color.Hex(0x0d0a16, 0.62f), Color.Hex(0x0d0a16, 0)));
        painter.Vignette(whole, 0.55f);
    }
}
