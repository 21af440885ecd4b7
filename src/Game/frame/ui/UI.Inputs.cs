using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

public static partial class UI
{
    /// <summary>Chooses a value from 0 to 1.</summary>
    public static Slider AddSlider(this SceneObject parent, float x, float y, float width, Action<float>? changed = null)
    {
        var groove = parent.AddNode("slider", x, y);
        groove.Add(new Sprite("slider_groove", width, 7) { IsSliced = true });
        groove.AddFrame("slider_fill", 0, 0, width, 7).Owner.Name = "fill";
        groove.AddSprite("slider_thumb").Owner.Name = "thumb";
        groove.Add(new HitBox { Size = new Vector2(width, 18) }); // easy to meet
        return groove.Add(new Slider { Changed = changed });
    }

    /// <summary>Beside a long text: moves it from top to bottom. Whoever shows it follows the wheel with its value.</summary>
    public static Slider AddScrollBar(this SceneObject parent, ScrollView view, float x, float y, float length)
    {
        var bar = parent.AddSlider(x, y, length, share =>
        {
            if (share != view.Share.Y) view.Share = new Vector2(0, share);
        });
        bar.Owner.Rotation = -90; // begins above
        return bar;
    }

    /// <summary>A line that the player types.</summary>
    public static TextField AddField(this SceneObject parent, float x, float y, float width, int maxLength = 64)
    {
        var frame = parent.AddFrame("frame_field", x, y, width, 15);
        var label = frame.Owner.AddText("", TextKind.Value, 6 - width / 2, 0, TextAlign.Left);
        label.Owner.Name = "text";
        label.Owner.Add(new Panel { Clip = new Box(-1, -7, width - 11, 7) });
        frame.Owner.Add<HitBox>();
        return frame.Owner.Add(new TextField { MaxLength = maxLength });
    }
}
