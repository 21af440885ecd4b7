/*
 * Blends the owner's scale axis by axis; with both ends unset it stays at one.
 */
using System.Numerics;

namespace Gorvath.Engine;

public sealed class ScaleTween : Tween
{
    public Vector2 From { get; set; } = Vector2.One;
    public Vector2 To { get; set; } = Vector2.One;

    protected override void Apply(float share) => Owner.Scale = From + (To - From) * share;
}
