using System.Numerics;

namespace Gorvath.Engine;

/// <summary>Keeps its object at an edge, a corner or the centre of the canvas, whatever the window's size.</summary>
public sealed class Anchor : Component
{
    /// <summary>(0, 0) is the bottom left of the canvas, (1, 1) the top right.</summary>
    public Vector2 Side { get; set; } = new(0.5f, 0.5f);

    /// <summary>From there, in canvas units.</summary>
    public Vector2 Offset { get; set; }

    public void Apply() =>
        Owner.WorldPosition = new Vector2((Side.X - 0.5f) * Screen.CanvasWidth, (Side.Y - 0.5f) * Screen.CanvasHeight) + Offset;

    protected override void OnEnabled()
    {
        Screen.Resized += Apply;
        Apply();
    }

    protected override void OnDisabled() => Screen.Resized -= Apply;
}
