/*
 * Shapes the word GORVATH once and paints the same letters three times: a blurred dark copy, a
 * sharp outline, then the gold fill on top.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The game's name in letters of gold.</summary>
public sealed class TitleLook : Look
{
    private const float LetterSize = 52;

    public override Vector2 Size => new(310, 48);

    public override float Overhang => 8;

    public override void Draw(Painter painter, Vector2 size)
    {
        // The smaller ratio fits both sides: an area of 155 by 48 gives 0.5.
        using var scope = painter.At(0, 0, MathF.Min(size.X / Size.X, size.Y / Size.Y));
        const float half = LetterSize * 0.35f; // of a capital
        var letters = Lettering.Shape("GORVATH", FontRole.Logo, LetterSize, 0, -half, spacing: 4);
        using (painter.At(0, -1.5f)) painter.Stroke(letters, Painter.Ink.WithAlpha(0.5f), 6, blur: 2);
        painter.Stroke(letters, Painter.Ink, 4.5f);
        painter.Fill(letters, Brush.Down(half, -half, Color.Hex(0xfff6de), Color.Hex(0xffe2a0), Color.Hex(0xc9974a)));
    }
}
