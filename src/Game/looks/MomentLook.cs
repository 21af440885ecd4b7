using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>One frame of another picture's appearance; 1 is its end.</summary>
public sealed class MomentLook(string picture, Appearance how, float share) : Look
{
    /// <summary>How far above its place it begins or ends, as a share of its height.</summary>
    private const float Way = 0.5f;

    public override Vector2 Size => Pictures.Get(picture).Size;

    public override float Overhang => Pictures.Get(picture).Overhang + Size.Y * Way;

    public override void Draw(Painter painter, Vector2 size)
    {
        float left = 1 - share, foot = -size.Y / 2;
        using var ground = painter.Within(Shape.Box(new Box(-size.X, foot - 4, size.X, size.Y)));
        using var faded = painter.Faded(how == Appearance.Leaves ? 1 - 0.92f * share * share : MathF.Min(1, share * 3 + 0.1f));
        using var moved = how switch
        {
            Appearance.Rises => painter.At(0, -size.Y * left * left),
            Appearance.Falls => painter.At(0, size.Y * Way * left * left),
            Appearance.Spreads => painter.At(0, 0, 0.15f + 0.85f * MathF.Sqrt(share)),
            _ => painter.At(0, size.Y * Way * 0.7f * share, 1 + share * 0.15f),
        };
        painter.Picture(picture, Box.Around(Vector2.Zero, size));
    }
}
