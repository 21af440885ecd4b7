/*
 * Blends the owner's rotation as plain numbers, so 350 to 10 runs back through 180.
 */
namespace Gorvath.Engine;

/// <summary>Degrees, counter-clockwise.</summary>
public sealed class RotationTween : Tween
{
    public float From { get; set; }
    public float To { get; set; }

    protected override void Apply(float share) => Owner.Rotation = From + (To - From) * share;
}
