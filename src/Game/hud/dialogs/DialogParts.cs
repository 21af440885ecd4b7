/*
 * Adds common pieces to dialogs as extension methods: pairs of name and value, item pictures and
 * label styles. The methods that add something return the part that the caller fills later, and
 * those that style a label return it, so calls can be chained.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What several dialogs of the dungeon are made of.</summary>
internal static class DialogParts
{
    /// <summary>A name on the left, its value on the right.</summary>
    public static Label AddValue(this SceneObject parent, string name, float left, float right, float y)
    {
        // Only the value label is returned; the name is set once here.
        parent.AddText(name, TextKind.Name, left, y, TextAlign.Left);
        return parent.AddText("", TextKind.Value, right, y, TextAlign.Right);
    }

    public static Label AddValue(this SceneObject parent, LocalizationType name, float left, float right, float y)
    {
        parent.AddStatName(name, TextKind.Name, left, y, TextAlign.Left);
        return parent.AddText("", TextKind.Value, right, y, TextAlign.Right);
    }

    public static Label AddStatName(this SceneObject parent, LocalizationType name, TextKind kind, float x, float y, TextAlign align = TextAlign.Center)
    {
        var label = parent.AddText("", kind, x, y, align);
        // The label starts empty and leaves its text to StatName, which knows the type.
        label.Owner.Add(new StatName { type = name });
        return label;
    }

    public static ItemPicture AddItem(this SceneObject parent, float x, float y, float size = 40)
    {
        var background = parent.AddFrame("equipment_grid_bg", x, y, size, size);
        // The icon takes 80 percent of the frame: 32 of the usual 40. It starts without a picture.
        return background.Owner.Add(new ItemPicture { background = background, icon = background.Owner.AddSprite("", 0, 0, size * 0.8f, size * 0.8f) });
    }

    /// <summary>One line of a width; what is longer ends in an ellipsis.</summary>
    public static Label Clamp(this Label label, float width, float height = 0, int maxLines = 1)
    {
        // Changes a copy of the style and assigns it back, keeping its other values, such as the
        // size.
        label.Style = label.Style with { Fit = TextFit.Clamp, Width = width, Height = height, MaxLines = maxLines };
        return label;
    }

    public static Label Sized(this Label label, float size)
    {
        label.Style = label.Style with { Size = size };
        return label;
    }
}
