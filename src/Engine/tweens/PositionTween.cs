/*
 * Blends the owner's position in a straight line; a share above 1 overshoots To.
 */
using System.Numerics;

namespace Gorvath.Engine;

public sealed class PositionTween : Tween
{
    public Vector2 From { get; set; }
    public Vector2 To { get; set; }

    protected override void Apply(float share) => Owner.Position = From + (To - From) * share;
}
