/*
 * Composes a hall from Masonry and Lights: the wall, the glow of the fires on it, the floor, the
 * doorways and at last the fires and a vignette. One Grain, started anew in each Draw, runs by ref
 * through wall, floor and doorways, so their order shapes the stones as well as what covers what.
 * The origin is the middle of the picture.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A hall before the descent: a wall with niches and gates, fires, and a floor that shines coldly where the deep begins.</summary>
internal sealed class NicheHallLook(Color light, Color dark, Doorway[] niches, Vector2[] fires) : Look
{
    /// <summary>
    /// The height where the wall ends, measured from the middle; only a picture taller than 300 has
    /// room for a floor below it.
    /// </summary>
    private const float Floor = -150;

    public override void Draw(Painter painter, Vector2 size)
    {
        var grain = new Grain(23);
        var whole = Box.Around(Vector2.Zero, size);
        painter.FillBox(whole, Brush.Down(whole.Top, whole.Bottom, Color.Lerp(light, dark, 0.45f), light, dark));
        Masonry.Wall(painter, whole, ref grain, 0.7f, 0.08f);
        // The firelight lies on the wall alone, since floor and doorways are painted over it.
        foreach (var fire in fires) painter.Glow(fire.X, fire.Y, 190, Lights.Warm.WithAlpha(0.16f));
        DrawFloor(painter, whole, ref grain);
        foreach (var niche in niches)
        {
            painter.Glow(niche.X, niche.Spring, niche.HalfWidth * 3, Color.Lerp(niche.Depth, Color.White, 0.2f).WithAlpha(0.14f));
            Masonry.Doorway(painter, niche, ref grain);
            // Fills the gap that Doorway leaves at the crown, and must follow it, or the depth of
            // the door would cover its lower end.
            if (niche.HasKeystone) DrawKeystone(painter, niche.X, niche.Spring + niche.Rise + niche.Frame);
            float reach = niche.HalfWidth + niche.Frame;
            // Only a niche above the floor gets a sill. A Foot of -100 has one from -99 down to
            // -106; a gate with its Foot at -150 stands on the floor and has none.
            if (niche.Foot > Floor + 1)
            {
                Masonry.Block(painter, Shape.Polygon(
                    niche.X - reach - 2, niche.Foot + 1, niche.X + reach + 2, niche.Foot + 1,
                    niche.X + reach, niche.Foot - 6, niche.X - reach, niche.Foot - 6), 0.55f);
            }
        }
        foreach (var fire in fires) Lights.Fire(painter, fire.X, fire.Y, 25);
        painter.Vignette(whole, 0.6f);
    }

    /// <summary>The mark of the dungeon, over the way down.</summary>
    private static void DrawKeystone(Painter painter, float x, float top)
    {
        Masonry.Block(painter, Shape.Polygon(x - 12, top + 3, x + 12, top + 3, x + 9, top - 21, x - 9, top - 21), 0.8f);
        painter.Silhouette("daemon-skull", x, top - 9, 17, Color.Hex(0xff8a7a), Color.Hex(0x9a1f2a));
    }

    private static void DrawFloor(Painter painter, Box whole, ref Grain grain)
    {
        painter.FillBox(new Box(whole.Left, whole.Bottom, whole.Right, Floor), Painter.Ink);
        // Starts up to 20 beyond the left edge so that the first slab looks cut off by the
        // picture. The ink below shows as joints.
        for (float left = whole.Left - grain.Next(0f, 20f); left < whole.Right;)
        {
            float width = grain.Next(34f, 58f);
            Masonry.Block(painter, Shape.Polygon(
                left + 1, Floor - 2, left + width - 1, Floor - 2, left + width - 1, whole.Bottom - 4, left + 1, whole.Bottom - 4), 0.12f);
            left += width;
        }
        painter.Line(whole.Left, Floor - 1, whole.Right, Floor - 1, Color.Hex(0x8a78a0, 0.5f), 1);
    }
}
