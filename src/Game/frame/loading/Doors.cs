using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The two great doors of the curtain and the shadow that falls while they close.</summary>
public sealed class Doors : Component
{
    private float gap = 1;

    public required SceneObject left, right;
    public required Widget shadow;

    /// <summary>0 is shut, 1 wide open.</summary>
    public float Gap
    {
        get => gap;
        set
        {
            gap = value;
            Fit();
        }
    }

    protected override void OnEnabled()
    {
        Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDisabled() => Screen.Resized -= Fit;

    private void Fit()
    {
        var place = new Vector2(Screen.CanvasWidth / 4 + gap * Screen.CanvasWidth / 2, 0);
        (left.Position, right.Position) = (-place, place);
        shadow.Alpha = 1 - gap;
        left.SetActive(gap < 1);
        right.SetActive(gap < 1);
    }
}
