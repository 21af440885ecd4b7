using System.Numerics;

namespace Gorvath.Engine;

/// <summary>Keeps the object's widget as large as the canvas, or a share of it: backgrounds, masks, bars.</summary>
public sealed class Stretch : Component
{
    public Vector2 Share { get; set; } = Vector2.One;

    /// <summary>Added to the size, in units.</summary>
    public Vector2 More { get; set; }

    protected override void OnEnabled()
    {
        Screen.Resized += Apply;
        Apply();
    }

    protected override void OnDisabled() => Screen.Resized -= Apply;

    private void Apply() => Owner.Need<Widget>().Size = new Vector2(Screen.CanvasWidth, Screen.CanvasHeight) * Share + More;
}
