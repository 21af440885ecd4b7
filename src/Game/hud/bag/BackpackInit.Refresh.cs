/*
 * Copies the hero's equipment, bag, values and stones into the window's parts. RefreshAll does it
 * all: Open calls it directly, and OnStep calls it when isStale was set by a change of the hero.
 * The smaller methods each renew one area, and the last ones show the tip, the marks of the
 * fitting places and the purse.
 */
using System.Globalization;

namespace Gorvath;

// Brings the window in line with the hero. His lists are the truth, the slots only show them.
public sealed partial class BackpackInit
{
    /// <summary>By bag position.</summary>
    public List<BackpackItemSlot> itemSlotList = [];

    /// <summary>By <see cref="EquipSlot"/>; a place that the window lacks is null.</summary>
    public List<BackpackEquipSlot?> equipSlotList = [];

    public List<BackpackAttrbuite> attrList = [];
    public List<MorvaneInBackpack> morvaneList = [];

    /// <summary>
    /// Gathers several changes of the hero into one refresh on the next step.
    /// </summary>
    private bool isStale;

    public void RefreshAll()
    {
        // Cleared first, so that a change reported during the refresh leads to another one.
        isStale = false;
        RefreshEquipList();
        RefreshItemList();
        RefreshAttrbuite();
        RefreshMorvaneNumberByAttr();
        switchBtn1.RefreshDisplay();
        switchBtn2.RefreshDisplay();
    }

    public void RefreshEquipList()
    {
        // Without a hero each place gets null.
        foreach (var slot in equipSlotList.OfType<BackpackEquipSlot>()) slot.Refresh(Hero.GetCurHero()?.GetEquipBySlot(slot.slotType));
    }

    public void RefreshItemList()
    {
        var items = Hero.GetCurHero()?.itemList;
        // Positions beyond the end of the hero's list give null, which empties the slot.
        foreach (var slot in itemSlotList) slot.Refresh(items?.ElementAtOrDefault(slot.itemPosition));
        // Counts what the slots hold, so it must follow their refresh.
        countLabel.Text = string.Create(CultureInfo.InvariantCulture, $"{itemSlotList.Count(static slot => slot.attr != null)}/{itemSlotList.Count}");
    }

    public void RefreshAttrbuite()
    {
        // Without a hero the values and the portrait keep what they showed.
        if (Hero.GetCurHero() is { } hero)
        {
            foreach (var attr in attrList) attr.FitByType(hero);
            (avatar.SpriteName, level.SpriteName) = (hero.avatarName, $"lv_bg_back_{hero.level}");
        }
        foreach (var stones in morvaneList) stones.RefreshDisplayRuneNum();
        ShowPurse();
    }

    /// <summary>Reads anew how many stones there are.</summary>
    public void RefreshMorvaneNumberByAttr()
    {
        foreach (var stones in morvaneList) stones.FitByType();
    }

    /// <summary>
    /// The tip is filled only when it is to be shown, and stays hidden if SetEquipAttribute returns
    /// false.
    /// </summary>
    public void ShowEquipTip(bool show, EquipAttribute? itemSlotAttr = null, EquipAttribute? equipSlotAttr = null) =>
        equipTip.Owner.SetActive(show && equipTip.SetEquipAttribute(itemSlotAttr, equipSlotAttr));

    /// <summary>Marks where such an item may go.</summary>
    public void CheckEquipTypeAvailable(EquipSlot slotType)
    {
        // Sets each mark on or off, so marks of an earlier item vanish too.
        foreach (var slot in equipSlotList.OfType<BackpackEquipSlot>()) slot.selectSprite.Owner.SetActive(slot.Accepts(slotType));
    }

    /// <summary>
    /// No place accepts the unknown slot, so this clears all marks.
    /// </summary>
    public void SetEquipSlotSelectNone() => CheckEquipTypeAvailable(EquipSlot.eUnknow);

    private void ShowPurse()
    {
        coinLabel.Text = $"{GameData.userProperty?.goldCoins ?? 0}";
        keyLabel.Text = $"{GameData.userKeys}";
    }
}
