/*
 * Draws the plate in its own measures of 150 by 36, scaled as a whole to the size asked for: glow,
 * ink, gold, a small diamond at each end, then the word. isLit only brightens glow, plate and rim.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The word that opens the game, on a plate of gold.</summary>
public sealed class EnterButtonLook(string word, bool isLit) : Look
{
    private const float LetterSize = 19;

    public override Vector2 Size => new(150, 36);

    public override float Overhang => 14;

    public override void Draw(Painter painter, Vector2 size)
    {
        // The smaller ratio wins, so nothing is distorted: 300 by 36 gives min(2, 1) = 1.
        using var scope = painter.At(0, 0, MathF.Min(size.X / Size.X, size.Y / Size.Y));
        var plate = Box.Around(Vector2.Zero, Size - new Vector2(4));
        painter.FillBox(plate, Color.Hex(0xffc860, isLit ? 0.75f : 0.3f), 8, blur: isLit ? 6 : 5);
        painter.StrokeBox(plate, Painter.Ink, 5, 7);
        painter.FillBox(plate, isLit
            ? Brush.Down(plate.Top, plate.Bottom, Color.Hex(0xd8b67c), Color.Hex(0x7a5c38))
            : Brush.Down(plate.Top, plate.Bottom, Color.Hex(0xa88a5c), Color.Hex(0x54422c)), 7);
        painter.StrokeBox(plate, isLit ? Color.Hex(0xfff1d0) : Color.Hex(0xe6cd92), 1.4f, 7);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            float x = side * 58;
            painter.Fill(Shape.Polygon(x, 5, x + 4, 0, x, -5, x - 4, 0), Color.Hex(0xffe9b0));
        }
        // 0.35 of 19 is 6.65: the baseline lies that far below the middle, and the gradient runs
        // as far above it.
        float half = LetterSize * 0.35f;
        var letters = Lettering.Shape(word, FontRole.Title, LetterSize, 0, -half, spacing: 1.5f);
        painter.Stroke(letters, Painter.Ink, 3);
        painter.Fill(letters, Brush.Down(half, -half, Color.Hex(0xfffaf0), Color.Hex(0xffe6b0)));
    }
}
