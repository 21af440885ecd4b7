/*
 * Lights a stone wall, darkens it again away from the lantern, and then sets floor, eyes and
 * figure on top so that the dark layer can't dim them. The eyes come from the Watchers table and
 * are painted in its order. One Grain feeds the wall first and the floor slabs after it.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Third picture: a small light, and everything that looks at it.</summary>
public sealed class EyesLook : Look
{
    /// <summary>
    /// Light and Dark stay plain numbers since Draw makes a colour of Light twice, at alpha 0.2 for
    /// the glow and opaque for the eyes.
    /// </summary>
    private static readonly (string Name, float X, float Y, float Size, uint Light, uint Dark)[] Watchers =
    [
        ("evil-eyes", 0, 118, 190, 0xffd06a, 0xe0502a),
        ("evil-eyes", -190, 62, 62, 0xff9b9b, 0xc02a3a),
        ("angry-eyes", 184, 82, 74, 0xc8fff5, 0x2a9a98),
        ("hunter-eyes", -118, 128, 44, 0xc8ff8a, 0x4c9a34),
        ("six-eyes", 118, 26, 40, 0xe0b0ff, 0x8a4ac0),
        ("evil-eyes", -232, -24, 44, 0xffd06a, 0xe0502a),
        ("evil-eyes", 232, -10, 48, 0xff9b9b, 0xc02a3a),
        ("angry-eyes", -120, 34, 36, 0xe0b0ff, 0x8a4ac0),
        ("evil-eyes", 208, -96, 30, 0xc8ff8a, 0x4c9a34),
        ("evil-eyes", -196, -112, 34, 0xc8fff5, 0x2a9a98),
        ("worried-eyes", 150, -58, 26, 0xfff1d0, 0xe0b868),
        ("evil-eyes", -300, 90, 50, 0xe0b0ff, 0x8a4ac0),
        ("evil-eyes", 300, 56, 44, 0xffd06a, 0xe0502a),
        ("angry-eyes", 306, -70, 36, 0xc8fff5, 0x2a9a98),
        ("hunter-eyes", -310, -70, 40, 0xff9b9b, 0xc02a3a),
    ];

    public override void Draw(Painter painter, Vector2 size)
    {
        var grain = new Grain(55);
        var whole = Box.Around(Vector2.Zero, size);
        painter.FillBox(whole, Brush.Round(0, -70, size.X * 0.55f, Color.Hex(0x5a4038), Color.Hex(0x2a2030), Color.Hex(0x100d16), Color.Hex(0x07060a)));
        Masonry.Wall(painter, new Box(whole.Left, -128, whole.Right, whole.Top), ref grain, 0.6f, 0.06f);

        // Darkness swallows the wall beyond the lantern's reach.
        painter.FillBox(whole, Brush.Round(0, -80, size.X * 0.5f,
            Color.Hex(0x07060a, 0), Color.Hex(0x07060a, 0.35f), Color.Hex(0x07060a, 0.85f), Color.Hex(0x07060a, 0.95f)));
        // Needs its own fade to the sides, because it is painted over the darkness and isn't
        // dimmed by it.
        var floor = Shape.Polygon(-size.X / 2, -192, size.X / 2, -192, size.X / 2, -140, -size.X / 2, -140);
        painter.Fill(floor, Brush.Across(-size.X / 2, size.X / 2, Color.Hex(0x0c0a10), Color.Hex(0x6a5448), Color.Hex(0x0c0a10)));
        for (float x = -300; x < 300;)
        {
            // Lit falls from 1 in the middle to 0 at 190 units: a slab with its middle at 95 gets
            // 0.5, and Max keeps those beyond from going negative.
            float width = grain.Next(34f, 56f), lit = MathF.Max(0, 1 - MathF.Abs(x + width / 2) / 190);
            // Joints fan out toward the viewer: one at x 100 ends at 150.
            painter.Line(x, -141, x * 1.5f, -192, Painter.Ink.WithAlpha(0.55f), 1.4f);
            painter.Line(x, -140, x + width, -140, Color.Hex(0xe0b088, 0.55f * lit), 1.2f);
            x += width;
        }
        foreach (var (name, x, y, reach, light, dark) in Watchers)
        {
            painter.Glow(x, y, reach * 0.75f, Color.Hex(light, 0.2f), reach * 0.4f);
            painter.Silhouette(name, x, y, reach, Color.Hex(light), Color.Hex(dark), 0.5f);
        }
        painter.Glow(12, -110, 150, Lights.Warm.WithAlpha(0.3f));
        Wanderer.Draw(painter, 0, -164, 112);
        painter.Silhouette("hanging-spider", 116, 146, 44, Color.Hex(0x2c2438), Color.Hex(0x14101c), 0.5f);
        // The thread runs from the spider to the upper edge at 192.
        painter.Line(116, 166, 116, 192, Color.Hex(0x5a5066, 0.6f), 0.7f);
        painter.Vignette(whole, 0.7f);
    }
}
