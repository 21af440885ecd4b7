/*
 * Shows one skill on offer, with its price and whether the hero is able to learn it. The panel
 * sets Attr, which shows or hides the whole button, and calls RefreshDisplay when gold or stats
 * have changed. A left click makes it the shop's choice.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A skill that can be bought.</summary>
public sealed class BackpackSkillButton : Component, IPointerTarget
{
    public BackpackSkillShopPanel shop = null!;
    public required Sprite iconSprite, selectedSprite, disableSprite;
    public required Label price;

    private HeroSkillAttribute? mAttr;

    /// <summary>Null hides it.</summary>
    public HeroSkillAttribute? Attr
    {
        get => mAttr;
        set
        {
            mAttr = value;
            Owner.SetActive(value != null);
            // A hidden button keeps its old icon and price; both are set again with the next
            // skill.
            if (value is null) return;
            iconSprite.SpriteName = value.NormalSprite;
            RefreshDisplay();
        }
    }

    internal static BackpackSkillButton Build(SceneObject list, float x)
    {
        const float size = 40;
        var place = list.AddNode("skill", x);
        place.Add(new HitBox { Size = new(size) });
        // The mark measures 44 and the frame 40, which leaves a rim of 2 on each side.
        var selected = ShopParts.AddMark(place, size: size + 4);
        place.AddFrame("frame_normal", 0, 0, size, size);
        return place.Add(new BackpackSkillButton
        {
            selectedSprite = selected,
            iconSprite = place.AddSprite("", 0, 0, size - 6, size - 6),
            disableSprite = ShopParts.AddMark(place, "slot_refused", size),
            price = place.AddText("", TextKind.Number, 0, -27),
        });
    }

    /// <summary>What the hero can't learn lies under red.</summary>
    public void RefreshDisplay()
    {
        // The panel refreshes its whole row, hidden buttons included, and those have no skill to
        // ask.
        if (mAttr is null) return;
        disableSprite.Owner.SetActive(!mAttr.IsCanBeLearned());
        iconSprite.Color = mAttr.IsCanBeLearned() ? Color.White : BackpackSlot.Useless;
        price.ShowPrice(BackpackSkillShopPanel.PriceOf(mAttr));
    }

    public void OnClick()
    {
        if (mAttr != null) shop.SelectSale = this;
    }

    public void OnPointerClick(int button)
    {
        if (button == Input.LeftButton) OnClick();
    }
}
