/*
 * One component for two kinds of button: a row in the list of offers, and a square place for a
 * chosen prop. BuildOffer and BuildPlace create them with different parts, and type records which
 * it is. Setting Attr refreshes whatever parts there are, and OnClick reports the button to the
 * matching selection of MainScenePropPanel. Neither builder sets propPanel, so the caller must do
 * so before the first click.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A prop that could be taken along, or a place for one.</summary>
public sealed class MainScenePropSelectButton : Component, IPointerTarget
{
    public const float OfferWidth = 226, OfferHeight = 34;

    private const float PlaceSize = 40;

    public MainScenePropPanel propPanel = null!;
    public required MainScenePropSelectButtonType type;
    public required Sprite propSprite, selectedSpite;

    // Of an offer only.
    public Label? detailLabel;
    public Sprite? lockSprite;

    private PropAttribute? attr;

    public PropAttribute? Attr
    {
        get => attr;
        set
        {
            attr = value;
            // Null empties the button: the sprite "none" and a blank text.
            propSprite.SpriteName = value?.spriteName ?? "none";
            if (detailLabel != null) detailLabel.Text = value?.detail ?? "";
            // The lock shows only for a prop outside the drop pool, which OnSwitchClick refuses to
            // move. An empty button shows none, and a place has no lock at all.
            lockSprite?.Owner.SetActive(value is { isInDropPool: false });
        }
    }

    internal static MainScenePropSelectButton BuildOffer()
    {
        var row = new SceneObject("prop_base");
        row.AddFrame("frame_row", 0, 0, OfferWidth, OfferHeight);
        row.Add(new HitBox { Size = new(OfferWidth, OfferHeight) });
        var chosen = row.AddFrame("frame_row_on", 0, 0, OfferWidth, OfferHeight);
        chosen.Owner.SetActive(false);
        // With the left edge at -113, the icon ends at -82 and the text runs from -77 to 87, which
        // leaves room for the lock from 92.5 on.
        var detail = row.AddText("", TextKind.Body, 36 - OfferWidth / 2, 0, TextAlign.Left);
        detail.Style = detail.Style with { Size = 8.5f, Fit = TextFit.Shrink, Width = OfferWidth - 62, Height = OfferHeight - 6 };
        return row.Add(new MainScenePropSelectButton
        {
            type = MainScenePropSelectButtonType.MainScenePropSelectSale,
            selectedSpite = chosen,
            propSprite = row.AddSprite("none", 18 - OfferWidth / 2, 0, 26, 26),
            detailLabel = detail,
            lockSprite = row.AddSprite("mark_lock", OfferWidth / 2 - 13, 0, 15, 15),
        });
    }

    internal static MainScenePropSelectButton BuildPlace(SceneObject parent, float x, float y)
    {
        var place = parent.AddFrame("frame_slot", x, y, PlaceSize, PlaceSize).Owner;
        place.Add(new HitBox { Size = new(PlaceSize) });
        return place.Add(new MainScenePropSelectButton
        {
            type = MainScenePropSelectButtonType.MainScenePropSelected,
            selectedSpite = ShopParts.AddMark(place, size: PlaceSize + 3),
            propSprite = place.AddSprite("none", 0, 0, 30, 30),
        });
    }

    public void OnClick()
    {
        // Only the matching selection changes, so an offer and a place can be chosen at the same
        // time, as OnSwitchClick needs.
        if (type == MainScenePropSelectButtonType.MainScenePropSelected) propPanel.SelectedBuyedButton = this;
        else propPanel.SelectedSaleButton = this;
    }

    public void OnPointerClick(int button) => OnClick();
}
