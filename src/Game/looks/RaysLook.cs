using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The light of a won run: it breaks out of the last boss, and stands over the town at dawn.</summary>
/// <param name="reach">Where it covers the whole screen; else it has a size of its own.</param>
public sealed class RaysLook(float reach = 0) : Look
{
    private static readonly Color Light = Color.Hex(0xffd98a, 0.34f);

    public override Vector2 Size => reach > 0 ? base.Size : new(200);

    public override bool IsSoft => reach <= 0;

    public override void Draw(Painter painter, Vector2 size) => Draw(painter, 0, 0, reach > 0 ? reach : size.X / 2);

    internal static void Draw(Painter painter, float x, float y, float reach)
    {
        const int rays = 18;
        const float half = 0.075f;
        for (int i = 0; i < rays; i++)
        {
            float turn = MathF.Tau * (i + 0.5f) / rays;
            var (one, other) = (End(turn - half), End(turn + half));
            painter.Fill(Shape.Polygon(x, y, one.X, one.Y, other.X, other.Y), Brush.Round(x, y, reach, Light, Light.WithAlpha(0)), blur: reach / 100);
        }

        Vector2 End(float angle) => new Vector2(x, y) + reach * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
    }
}
