/*
 * Shows up to two pictures, one over the other, beside the name and text of a thing on the board.
 * Build wires the widgets to a TipFrame, and Begin fills them from the public fields, which have
 * to be set before it runs.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Explains something that lies on a cell. It wants to be read: a click beside it does nothing.</summary>
public class CommonTooltipBattleItem : CommonTooltipPanelBase
{
    /// <summary>
    /// An empty sprite name means that there is no such picture.
    /// </summary>
    public string mName = "", mDetail = "", mFirstSpriteName = "", mSecondSpriteName = "";
    public bool mIsNew;
    public required Label nameLabel, detailLabel;
    public required SceneObject isNewObj;
    public required Sprite iconFirstSprite, iconSecondSprite;

    public static SceneObject Build()
    {
        var frame = TipFrame.Build("battle_item_hint");
        frame.AddPlate("cm_hud_close", 0, static () => CommonTooltip.Instance?.ShowBattleItem(false));
        frame.Owner.Add(new CommonTooltipBattleItem
        {
            nameLabel = frame.nameLabel,
            detailLabel = frame.detailLabel,
            isNewObj = frame.newMark,
            iconFirstSprite = frame.iconSprite,
            iconSecondSprite = frame.card.AddSprite("slot_bg_none"),
        });
        return frame.Owner;
    }

    public override void Begin()
    {
        (nameLabel.Text, detailLabel.Text) = (mName, mDetail);
        Show(iconFirstSprite, mFirstSpriteName);
        Show(iconSecondSprite, mSecondSpriteName);
        isNewObj.SetActive(mIsNew);
        var frame = Get<TipFrame>()!;
        // Card and mark are switched before Fit, which reads both: without a card the text starts
        // at the left edge, and without a mark the name is centred on the card's height.
        frame.card.SetActive(mFirstSpriteName != "" || mSecondSpriteName != "");
        frame.Fit();
        base.Begin();
    }

    /// <summary>
    /// Overridden to do nothing, so only the plate's ShowBattleItem(false) closes the tip from
    /// here.
    /// </summary>
    public override void OnBgMaskClick() { }

    private static void Show(Sprite icon, string sprite)
    {
        icon.Owner.SetActive(sprite != "");
        icon.SpriteName = sprite;
        // Comes after the name, so that it works on the new picture.
        icon.MakePixelPerfect();
    }
}
