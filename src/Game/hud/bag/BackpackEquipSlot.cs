/*
 * Shows one worn item and handles clicks and drops on its place. The hero owns the equipment:
 * Replace and the right click ask for the change to be made on him, then Backpack.RefreshAll
 * redraws the slots from his lists. An empty place falls back to a picture: the god's ring on the
 * finger, a two-handed weapon in the help hand, otherwise the ghost.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A place where the hero wears something.</summary>
public sealed class BackpackEquipSlot : BackpackSlot
{
    private static readonly string[] slotBgName = ["equipment_grid_bg", "equipment_grid_blue_bg", "equipment_grid_gold_bg", "equipment_grid_orange_bg"];

    /// <summary>
    /// Also the key for the hero's GetEquipBySlot and the index of this place in
    /// BackpackInit.equipSlotList.
    /// </summary>
    public EquipSlot slotType;

    /// <summary>What it takes besides its own kind.</summary>
    public List<EquipSlot> externalSlot = [];
    public required Sprite selectSprite;

    /// <summary>Shows in an empty place what belongs there.</summary>
    public required Sprite ghost;

    /// <summary>
    /// The name's index is the quality's number less one, so number 2 gives index 1. Normal or
    /// lower, and eMax or higher, take the first name.
    /// </summary>
    public static string GetBgSpriteName(EquipQuality quality) => slotBgName[quality is > EquipQuality.eNormal and < EquipQuality.eMax ? (int)quality - 1 : 0];

    /// <summary>Takes off what the hero wears there; false when the bag is full.</summary>
    public static bool DropEquipBySlot(EquipSlot type) => Hero.GetCurHero() is { } hero && TakeOff(hero, type);

    /// <summary>
    /// Unknown is refused first, since SetEquipSlotSelectNone passes it to switch the marks off
    /// everywhere.
    /// </summary>
    public bool Accepts(EquipSlot type) => type != EquipSlot.eUnknow && (type == slotType || externalSlot.Contains(type));

    /// <summary>
    /// Returns what is in hand afterwards. With nothing in hand a filled place returns itself and
    /// is drawn at half strength; dropping it on itself draws it full again and returns null. A
    /// refused or failed drop returns the item, so it stays in hand.
    /// </summary>
    public override BackpackSlot? Replace(BackpackSlot? item)
    {
        if (item is null && !IsEquipExist(attr)) return null;
        if (item is null || item == this)
        {
            RefreshSlotByEquipAttr(item != null);
            return item is null ? this : null;
        }
        if (!IsEquipExist(item.attr) || !Accepts(item.attr!.slot) || Hero.GetCurHero() is not { } hero) return item;
        // A carried two-handed weapon must match slotType itself; being listed in externalSlot is
        // not enough.
        bool isFit = item.attr.slot == slotType || item.attr.weaponByHand != WeaponByHand.eTwoHanded;
        bool isDone = item switch
        {
            BackpackItemSlot carried => isFit && PutOn(hero, carried.itemPosition, slotType),
            BackpackEquipSlot worn => ChangeHand(hero, worn.slotType, slotType),
            _ => false,
        };
        Backpack.RefreshAll();
        return isDone ? null : item;
    }

    public override void OnLeftButtonClick() => ShowTooltip(true);

    public override void OnRightButtonClick()
    {
        DropEquipBySlot(slotType);
        Backpack.RefreshAll();
    }

    public override void ShowTooltip(bool show)
    {
        // An empty ring place still has a tip, made from the god's ring.
        var shown = !show ? null : attr ?? (slotType == EquipSlot.eRing ? GodRing() : null);
        selectSprite.Owner.SetActive(IsEquipExist(shown));
        Backpack.ShowEquipTip(IsEquipExist(shown), null, shown);
    }

    public override void RefreshSlotByEquipAttr(bool isOpacity)
    {
        isInOpacity = isOpacity;
        // The order decides: a real item comes before the god's ring, and that before the faint
        // weapon of the other hand. Only a real item follows isOpacity.
        if (IsEquipExist(attr)) Draw(attr!.spriteName, attr.quality, IsUsable, isOpacity ? 1 : 0.5f);
        else if (slotType == EquipSlot.eRing) Draw(GodAttribute.curGod?.ringSpriteName, EquipQuality.eUnknow, isUsable: true, 1);
        else Draw(HeldByBothHands()?.spriteName, EquipQuality.eUnknow, isUsable: true, 0.4f);
    }

    /// <summary>The help hand shows the weapon that needs it too.</summary>
    private EquipAttribute? HeldByBothHands()
    {
        var weapon = slotType == EquipSlot.eHelpHand ? Hero.GetCurHero()?.GetEquipBySlot(EquipSlot.eMainHand) : null;
        return weapon is { weaponByHand: WeaponByHand.eTwoHanded } ? weapon : null;
    }

    private void Draw(string? sprite, EquipQuality quality, bool isUsable, float alpha)
    {
        // Icon and ghost exclude each other: a null sprite shows the ghost.
        icon.Owner.SetActive(sprite != null);
        ghost.Owner.SetActive(sprite is null);
        icon.SpriteName = sprite ?? "";
        SetAlpha(alpha);
        background.SpriteName = quality == EquipQuality.eUnknow ? "frame_empty" : GetBgSpriteName(quality);
        ShowUse(isUsable);
    }

    /// <summary>The sign of the hero's god, on a finger without another ring. It can't be taken off.</summary>
    private static EquipAttribute? GodRing() => GodAttribute.curGod is not { } god ? null : new EquipAttribute
    {
        slot = EquipSlot.eRing,
        spriteName = god.ringSpriteName,
        name = god.ringName,
        weaponByHand = WeaponByHand.eOneHanded,
        type = EquipType.eDecorative,
        detail = god.buffList.FirstOrDefault()?.detail ?? "",
    };
}
