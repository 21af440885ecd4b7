/*
 * Shows a ware's picture, name, text, use cost and optional price in a TipFrame window. Build
 * makes the window once with empty labels; whoever opens it fills the public fields, and Begin
 * then copies them to the widgets and lets the frame fit itself.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Explains something that a shop sells, with its price and what it costs to use.</summary>
public class CommonTooltipBackItemDetail : CommonTooltipPanelBase
{
    public string mIconName = "", mName = "", mDetail = "";
    public bool mHasPrice;

    /// <summary>In gold.</summary>
    public int mPrice;

    /// <summary>It is used with mana; else with souls.</summary>
    public bool mCostMagic;
    public int mCost;
    public required Sprite iconSprite, moneySprite, costTypeSprite;
    public required Label nameLabel, detailLabel, moneyLabel, costNumLabe;

    public static SceneObject Build()
    {
        // The frame and this tip are components of one window, which is how Begin finds the frame
        // with Get.
        var frame = TipFrame.Build("backpack_item_detail");
        var window = frame.Owner;
        frame.AddPlate("cm_hud_close", 57, OnCloseClick);
        window.Add(new CommonTooltipBackItemDetail
        {
            iconSprite = frame.iconSprite,
            nameLabel = frame.nameLabel,
            detailLabel = frame.detailLabel,
            costTypeSprite = frame.AddFoot(window.AddSprite("soul_icon_small", -102, 0, 16, 16)),
            costNumLabe = frame.AddFoot(window.AddText("", TextKind.Value, -91, 0, TextAlign.Left)),
            moneySprite = frame.AddFoot(window.AddSprite("coin", -58, 0, 16, 16)),
            moneyLabel = frame.AddFoot(window.AddText("", TextKind.Value, -47, 0, TextAlign.Left)),
        });
        // Hidden before any Fit, which sets the name 6 higher when the mark is active.
        frame.newMark.SetActive(false);
        return window;
    }

    public static void OnCloseClick() => CommonTooltip.Instance?.ShowBackpackItemDetail(false);

    public override void Begin()
    {
        base.Begin();
        (iconSprite.SpriteName, nameLabel.Text, detailLabel.Text) = (mIconName, mName, mDetail);
        // The price is written even when hidden, so mPrice may stay 0 for a ware without one.
        moneySprite.Owner.SetActive(mHasPrice);
        moneyLabel.Owner.SetActive(mHasPrice);
        moneyLabel.Text = $"{mPrice}";
        costTypeSprite.SpriteName = mCostMagic ? "magic_icon_small" : "soul_icon_small";
        costNumLabe.Text = $"{mCost}";
        // Has to follow the texts, since the height of the window comes from that of detailLabel.
        Get<TipFrame>()!.Fit();
    }
}
