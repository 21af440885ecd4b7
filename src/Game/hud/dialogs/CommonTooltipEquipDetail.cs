/*
 * Shows the picture, name, slot, attack or armor, price and description of one piece of equipment
 * in a window that grows with its text. Build hangs the fixed parts on two nodes, head and foot,
 * and leaves the description between them. Begin fills the labels from equipAttr and displayPrice,
 * which must be set before, and then calls Fit to measure the text and move the three parts.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Everything about one piece of equipment, however much that is.</summary>
public sealed class CommonTooltipEquipDetail : CommonTooltipPanelBase
{
    private const float Width = 250, TextWidth = Width - 2 * UI.Padding, HeadHeight = 84, FootHeight = 34;

    public EquipAttribute? equipAttr;
    /// <summary>
    /// Shown as it is given; nothing here works it out from the item.
    /// </summary>
    public int displayPrice;

    public required Sprite totalSprite, attackTypeSprite;
    public required ItemPicture picture;
    public required Label nameLabel, handTypeLabel, attackLabel, priceLabel, detailLabel;

    public static SceneObject Build()
    {
        const float left = UI.Padding - Width / 2, beside = left + 50;
        var window = UI.Window("equipment_detail", Width, 200);
        // Fit puts this node on the upper edge of the window and the foot on the lower one. That
        // is why the parts of the head have negative heights and those of the foot positive ones.
        var head = window.AddNode("head");
        head.AddLine(0, -HeadHeight + 12, TextWidth);
        var foot = window.AddNode("foot");
        foot.AddLine(0, 25, TextWidth);
        foot.AddSprite("mark_coin", left + 6, 12, 12, 12);
        var name = head.AddText("", TextKind.Story, beside, -25, TextAlign.Left);
        name.Style = name.Style with { Fit = TextFit.Shrink, Width = Width - 3 * UI.Padding - 50 - 18, Height = 28, MaxLines = 2 };
        var panel = window.Add(new CommonTooltipEquipDetail
        {
            totalSprite = window.Need<Sprite>(),
            picture = head.AddItem(left + 20, -36, 42),
            nameLabel = name,
            handTypeLabel = head.AddText("", TextKind.Small, beside, -48, TextAlign.Left),
            attackTypeSprite = head.AddSprite("none", Width / 2 - UI.Padding - 24, -48, 14, 14),
            attackLabel = head.AddText("", TextKind.Value, Width / 2 - UI.Padding, -48, TextAlign.Right).Sized(12),
            detailLabel = window.AddParagraph("", TextKind.Body, left, 0, TextWidth),
            priceLabel = foot.AddText("", TextKind.Value, left + 16, 12, TextAlign.Left),
        });
        panel.priceLabel.Color = UI.Money;
        // Added after the panel, whose method it calls.
        head.AddIconButton("button_close", Width / 2 - UI.Padding - 7, -UI.Padding - 7, panel.OnCloseBtnClick, 16);
        return window;
    }

    public override void Begin()
    {
        // Without an item the labels keep their former contents, but the window is still fitted
        // and begun.
        if (equipAttr is { } item)
        {
            picture.Show(item);
            nameLabel.Text = item.GetMutiLanguageEquipName();
            nameLabel.Color = ItemPicture.ColorOf(item.quality);
            handTypeLabel.Text = item.GetEquipSlotStr();
            attackTypeSprite.SpriteName = item.GetAttackTypeSprite();
            attackLabel.Text = item.GetAttackArmorStr();
            priceLabel.Text = $"{displayPrice}";
            detailLabel.Text = UI.ShowLack(item.GetContentString());
        }
        // Must follow the new description, since its height decides the height of the window.
        Fit();
        // The ground depends on how the bag was opened: the first picture for eBackpack, the
        // second for any other type.
        totalSprite.SpriteName = BackpackInit.Instance.type == BackpackType.eBackpack ? "equipement_detail_bg_1" : "equipement_detail_bg_2";
        base.Begin();
    }

    public void OnCloseBtnClick() => CommonTooltip.Instance?.ShowEquipDetail(false);

    /// <summary>The window is as high as the text needs.</summary>
    private void Fit()
    {
        // A text 82 high gives 84 + 82 + 34 = 200. The top is then at 100, the head goes to 100,
        // the text to 100 - 84 + 4 = 20 and the foot to -100.
        totalSprite.Height = HeadHeight + detailLabel.Height + FootHeight;
        float top = totalSprite.Height / 2;
        Owner.Child("head")!.Position = new Vector2(0, top);
        detailLabel.Owner.Position = detailLabel.Owner.Position with { Y = top - HeadHeight + 4 };
        Owner.Child("foot")!.Position = new Vector2(0, -top);
    }
}
