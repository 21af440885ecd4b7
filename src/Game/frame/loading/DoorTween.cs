/*
 * Moves the doors' gap in a straight line: from 1 to 0, a share of 0.25 gives 0.75.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Opens or closes the doors.</summary>
public sealed class DoorTween : Tween
{
    public float From { get; set; }
    public float To { get; set; }

    protected override void Apply(float share) => Owner.Need<Doors>().Gap = From + (To - From) * share;
}
