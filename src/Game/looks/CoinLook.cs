using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>One frame of the lucky coin's turn: life on the front, death on the back.</summary>
/// <param name="turn">0 shows the front, 0.5 the back.</param>
public sealed class CoinLook(float turn) : Look
{
    private const float Radius = 36;

    public override Vector2 Size => new(84, 84);

    public override float Overhang => 8;

    public override void Draw(Painter painter, Vector2 size)
    {
        using var scope = painter.At(0, 0, MathF.Min(size.X / Size.X, size.Y / Size.Y));
        float facing = MathF.Cos(turn * MathF.Tau), width = MathF.Max(MathF.Abs(facing), 0.09f), edge = 5 * MathF.Sqrt(1 - facing * facing);
        painter.Glow(0, 0, 48, Color.Hex(0xffc860, 0.35f));
        // The thick edge looks out on the side that turns away.
        painter.Fill(Shape.Oval(edge, 0, Radius * width + 2.4f, Radius + 2.4f), Painter.Ink);
        painter.Fill(Shape.Oval(edge, 0, Radius * width, Radius), Brush.Down(Radius, -Radius, Color.Hex(0xc8923c), Color.Hex(0x6a441c)));
        painter.Fill(Shape.Oval(0, 0, Radius * width + 1.2f, Radius + 1.2f), Painter.Ink);
        painter.Fill(Shape.Oval(0, 0, Radius * width, Radius), Brush.Down(Radius, -Radius, Color.Hex(0xfff0b0), Color.Hex(0xd8982c)));
        painter.Stroke(Shape.Oval(0, 0, (Radius - 5) * width, Radius - 5), Color.Hex(0x9a6420), 1.6f);
        if (width < 0.3f) return;
        bool isLife = facing > 0;
        using var face = painter.Squeezed(width);
        if (isLife) painter.Silhouette("hearts", 0, 0, 42, Color.Hex(0xff8a7a), Color.Hex(0xb01f30), 0.8f);
        else painter.Silhouette("death-skull", 0, 0, 42, Color.Hex(0xf4efe2), Color.Hex(0x8a8074), 0.8f);
    }
}
