/*
 * Lets developers place labels and buttons by window pixels. Fit scales the root so that one unit
 * inside it is one pixel, and moves it to the window's top left corner. Y grows upwards in the
 * nodes, so the Add methods negate the y they are given.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Plain labels and buttons for developers, above everything. Places are pixels of the window from its top left.</summary>
public sealed class PixelOverlay : Component
{
    private const int Layer = UI.DialogLayer + 10;

    public static PixelOverlay Make(SceneObject parent)
    {
        var root = parent.AddNode("overlay");
        root.Layer = Layer;
        return root.Add<PixelOverlay>();
    }

    public Label AddLabel(string text, float x, float y, float width, float height, float size, TextAlign align = TextAlign.Left)
    {
        // Width and height count only for right alignment, where the node sits at the right edge,
        // halfway down: x 100 and width 30 give 130.
        var label = Owner.AddNode("label", align == TextAlign.Right ? x + width : x, -y - (align == TextAlign.Right ? height / 2 : 0))
            .Add(new Label(text, new TextStyle { Size = size, Align = align, HasMarks = false }, new TextLook { Color = Color.White, Outline = 1 }));
        label.Pivot = align == TextAlign.Right ? new Vector2(1, 0.5f) : new Vector2(0, 1);
        return label;
    }

    public UIButton AddButton(string text, float x, float y, float width, float height, Action clicked)
    {
        // The node is the button's centre: x 150 and width 180 give 240.
        var ground = Owner.AddNode(text, x + width / 2, -y - height / 2).Add(new Shade(Color.Hex(0x606060, 0.9f), width, height));
        ground.Owner.AddNode("text").Add(new Label(text, new TextStyle { Size = height * 0.6f }, new TextLook { Color = Color.White }));
        return ground.MakeButton(clicked);
    }

    protected override void OnEnabled()
    {
        // The window may have changed while this was disabled, so it is fitted at once as well as
        // on later changes.
        Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDisabled() => Screen.Resized -= Fit;

    private void Fit()
    {
        // At 2 pixels per unit the scale is 0.5.
        Owner.Scale = new Vector2(1 / Screen.PixelsPerUnit);
        Owner.WorldPosition = Screen.ToCanvas(0, 0);
    }
}
