using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The wall behind the board: dark, with a breath of teal from below, so that the cells stand out.</summary>
public sealed class DungeonLook : Look
{
    public override void Draw(Painter painter, Vector2 size)
    {
        var grain = new Grain(11);
        var whole = Box.Around(Vector2.Zero, size);
        painter.FillBox(whole, Brush.Down(whole.Top, whole.Bottom, Color.Hex(0x2a2338), Color.Hex(0x1c1728), Color.Hex(0x0d0a12)));
        Masonry.Wall(painter, whole, ref grain, 0.6f, 0.08f);
        painter.Glow(0, whole.Bottom, 260, Color.Hex(0x2a6a70, 0.14f));
        painter.Vignette(whole, 0.55f);
    }
}
