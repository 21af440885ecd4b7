using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The window of a tip: a picture, a name beside it, the text below, buttons at the foot. It is as high as its text needs, and
/// grows upward: whoever closes several finds the button where it was.
/// </summary>
public sealed class TipFrame : Component
{
    private const float Width = 250, CardSize = 46, FootHeight = 40, Gap = 9;

    /// <summary>From the foot of a tip to the middle of its buttons, and where these stand on the screen.</summary>
    public const float ButtonRise = FootHeight / 2 + 3, ButtonPlace = -100;

    public required SceneObject card, newMark;
    public required Label nameLabel, detailLabel;
    public required Sprite iconSprite;

    private readonly List<SceneObject> foot = [];

    public static TipFrame Build(string name)
    {
        var window = UI.Window(name, Width, 120);
        var card = window.AddFrame("frame_card", 0, 0, CardSize, CardSize).Owner;
        var title = window.AddText("", TextKind.Title, 0, 0, TextAlign.Left);
        title.Style = title.Style with { Size = 14, Fit = TextFit.Shrink, Width = Width - CardSize - 2 * UI.Padding - Gap, MaxLines = 1 };
        var mark = window.AddText("cm_hud_new", TextKind.Value, 0, 0, TextAlign.Left);
        mark.Look = mark.Look with { Color = UI.Better };
        var detail = window.AddParagraph("", TextKind.Body, 0, 0, Width - 2 * UI.Padding);
        detail.Style = detail.Style with { Size = 10.5f };
        return window.Add(new TipFrame
        {
            card = card,
            newMark = mark.Owner,
            nameLabel = title,
            detailLabel = detail,
            iconSprite = card.AddSprite("slot_bg_none", 0, 0, CardSize - 10, CardSize - 10),
        });
    }

    /// <summary>The one gold button.</summary>
    public UIButton AddPlate(string key, float x, Action clicked) => Keep(Owner.AddPlate(key, x, 0, clicked, 104));

    public UIButton AddButton(string key, float x, Action clicked) => Keep(Owner.AddButton(key, x, 0, clicked, 104));

    /// <summary>Something else that stands at the foot.</summary>
    public T AddFoot<T>(T widget) where T : Component
    {
        foot.Add(widget.Owner);
        return widget;
    }

    /// <summary>After the texts were set.</summary>
    public void Fit()
    {
        float head = CardSize + 2 * UI.Padding - 4, height = head + detailLabel.Height + Gap + FootHeight, top = height / 2, left = UI.Padding - Width / 2;
        Owner.Need<Sprite>().Height = height;
        float middle = top - UI.Padding - CardSize / 2;
        card.Position = new Vector2(left + CardSize / 2, middle);
        float textLeft = card.IsActive ? left + CardSize + Gap : left;
        nameLabel.Owner.Position = new Vector2(textLeft, newMark.IsActive ? middle + 6 : middle);
        newMark.Position = new Vector2(textLeft, middle - 10);
        detailLabel.Owner.Position = new Vector2(left, top - head);
        foreach (var one in foot) one.Position = one.Position with { Y = ButtonRise - top };
        Owner.Position = new Vector2(0, ButtonPlace - ButtonRise + top);
    }

    private UIButton Keep(UIButton button) => AddFoot(button);
}
