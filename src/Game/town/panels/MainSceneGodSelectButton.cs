/*
 * Builds and fills one row of the god list. Build creates the frame, the hidden highlight, the
 * text and the icon, and hands them to the component; setting Attr afterwards fills icon and text.
 * MainSceneGodSelectPanel makes the rows, and switches selectedSprite on and off.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A god whom the player has met.</summary>
public sealed class MainSceneGodSelectButton : Component
{
    public const float Width = 226, Height = 40;

    public required Sprite iconSprite, selectedSprite;
    public required Label detailLabel;

    private GodAttribute? mAttr;

    public GodAttribute? Attr
    {
        get => mAttr;
        set
        {
            mAttr = value;
            // Null is stored, but the icon and text of the god before stay on show.
            if (value != null) (iconSprite.SpriteName, detailLabel.Text) = (value.spriteName, $"{value.name}\n{value.detail}");
        }
    }

    internal static MainSceneGodSelectButton Build()
    {
        var row = new SceneObject("god_base");
        row.AddFrame("frame_row", 0, 0, Width, Height);
        var chosen = row.AddFrame("frame_row_on", 0, 0, Width, Height);
        chosen.Owner.SetActive(false);
        // Positions count from the middle of the row, whose left edge is at -113. The icon covers
        // -108 to -76, the text starts at -71 and may reach 105.
        var detail = row.AddText("", TextKind.Body, 42 - Width / 2, 0, TextAlign.Left);
        detail.Style = detail.Style with { Size = 8.5f, Fit = TextFit.Shrink, Width = Width - 50, Height = Height - 6 };
        var icon = row.AddSprite("", 21 - Width / 2, 0, 32, 32);
        return row.Add(new MainSceneGodSelectButton { selectedSprite = chosen, iconSprite = icon, detailLabel = detail });
    }
}
