using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The stair hall behind dialogues: a cold wall, and to the left a niche between two fires where the other one stands.</summary>
public sealed class HallLook : Look
{
    /// <summary>From the left edge of niche and words to the middle of the niche, and how wide both are at most.</summary>
    private const float NichePlace = 131, MostWidth = 718;

    /// <summary>Where the niche begins: on a very wide canvas it stands in the middle, with the words.</summary>
    public static float LeftIn(float width) => -MathF.Min(width, MostWidth) / 2;

    public static float NicheIn(float width) => LeftIn(width) + NichePlace;

    public override void Draw(Painter painter, Vector2 size)
    {
        var grain = new Grain(5);
        var whole = Box.Around(Vector2.Zero, size);
        painter.FillBox(whole, Brush.Down(whole.Top, whole.Bottom, Color.Hex(0x2a2338), Color.Hex(0x1c1728), Color.Hex(0x0d0a12)));
        Masonry.Wall(painter, whole, ref grain, 0.7f, 0.08f);
        float x = NicheIn(size.X);
        painter.Glow(x, 2, 230, Color.Hex(0xff9a3c, 0.16f));
        var niche = new Doorway(x, whole.Bottom - 16, 42, 79, 75) { Frame = 17, Stones = 13, Depth = Color.Hex(0x2a6a70) };
        Masonry.Doorway(painter, niche, ref grain);
        Lights.Fire(painter, x - 87.5f, 42, 30);
        Lights.Fire(painter, x + 87.5f, 42, 30);
        painter.Vignette(whole, 0.55f); // below all windows: the dark must not touch words
    }
}
