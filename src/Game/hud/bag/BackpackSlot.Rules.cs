namespace Gorvath;

// What moves between bag and body. A refusal leaves all as it was.
public abstract partial class BackpackSlot
{
    protected static readonly EquipSlot[] hands = [EquipSlot.eMainHand, EquipSlot.eHelpHand];

    public static bool IsEquipExist(EquipAttribute? attr) => attr is { slot: not EquipSlot.eUnknow };

    /// <summary>Nothing that the hero is unable to wear lies here.</summary>
    protected bool IsUsable => !IsEquipExist(attr) || Hero.GetCurHero() is not { } hero || WhyNot(hero, attr!) is null;

    /// <summary>The first free place of the bag, or -1.</summary>
    public static int FindEmptyItemPositionByHero(Hero hero) => hero.itemList.IndexOf(null);

    /// <summary>Why he can't wear it; null when he can.</summary>
    /// <param name="slot">Where; where it belongs, if nothing else is said.</param>
    public static string? WhyNot(Hero hero, EquipAttribute item, EquipSlot slot = EquipSlot.eUnknow)
    {
        if (slot == EquipSlot.eUnknow) slot = item.slot;
        if (slot == EquipSlot.eHelpHand && !hero.isHelpSlotEnabled) return "at_god_forbids_hand";
        return item.IsfitRequire(hero) ? null : "at_can_not_equip";
    }

    /// <summary>Whether what the hands hold leaves room; what lies in that slot itself can be swapped.</summary>
    public static bool CanHandEquip(EquipSlot slotType, EquipAttribute? equipAttr)
    {
        if (Hero.GetCurHero() is not { } hero || !IsEquipExist(equipAttr)) return true;
        return slotType switch
        {
            EquipSlot.eHelpHand => hero.GetEquipBySlot(EquipSlot.eMainHand) is not { weaponByHand: WeaponByHand.eTwoHanded },
            EquipSlot.eMainHand => equipAttr!.weaponByHand != WeaponByHand.eTwoHanded || hero.GetEquipBySlot(EquipSlot.eHelpHand) is null,
            _ => true,
        };
    }

    /// <summary>Wears an item of the bag. What was worn there goes where it lay; what both hands held, to free places.</summary>
    protected static bool PutOn(Hero hero, int position, EquipSlot slot)
    {
        var item = hero.itemList[position]!;
        if (WhyNot(hero, item, slot) is { } reason) return Refuse(reason);
        bool isSwap = CanHandEquip(slot, item);
        var worn = (isSwap ? [slot] : hands).Where(one => hero.GetEquipBySlot(one) != null)
            .Select(one => (Slot: one, Item: hero.GetEquipBySlot(one)!, IsInEffect: hero.GetEquipBySlot(one)!.isPutOn)).ToArray();
        if (!isSwap && hero.GetEmptyItemCount() < worn.Length) return Refuse("at_not_enough_backpack_slot");
        foreach (var old in worn) Undress(hero, old.Slot);
        if (!item.IsfitRequire(hero)) // it was the old item that made him able to
        {
            foreach (var old in worn) Dress(hero, old.Item, old.Slot, old.IsInEffect);
            return Refuse("at_can_not_switch_equip");
        }
        foreach (var old in worn) hero.itemList[isSwap ? position : FindEmptyItemPositionByHero(hero)] = old.Item;
        if (!isSwap || worn.Length == 0) hero.itemList[position] = null;
        if (worn.Length == 0 || !isSwap) AudioManager.GetInstance()?.PlayWearing();
        Dress(hero, item, slot);
        return true;
    }

    /// <summary>Into the bag; an empty slot is fine.</summary>
    /// <param name="position">Where to, if that place is free; else the first free one.</param>
    protected static bool TakeOff(Hero hero, EquipSlot slot, int position = -1)
    {
        if (hero.GetEquipBySlot(slot) is not { } item) return true;
        if (hero.itemList.ElementAtOrDefault(position) != null || position < 0) position = FindEmptyItemPositionByHero(hero);
        if (position < 0) return Refuse("at_not_enough_backpack_slot");
        Undress(hero, slot);
        hero.itemList[position] = item;
        return true;
    }

    /// <summary>A weapon for either hand changes hands. What the other one held goes into the bag.</summary>
    protected static bool ChangeHand(Hero hero, EquipSlot from, EquipSlot to)
    {
        if (hero.GetEquipBySlot(from) is not { slot: EquipSlot.eDualWield } item || !hands.Contains(to)) return false;
        if (to == EquipSlot.eHelpHand && !hero.isHelpSlotEnabled) return Refuse("at_god_forbids_hand");
        if (!TakeOff(hero, to)) return false;
        Undress(hero, from);
        Dress(hero, item, to);
        return true;
    }

    protected static bool Refuse(string reason)
    {
        CommonTooltip.Instance?.ShowToast(Localization.Get(reason), 3, false);
        return false;
    }

    private static void Undress(Hero hero, EquipSlot slot)
    {
        var item = hero.equipList[(int)slot]!;
        hero.equipList[(int)slot] = null;
        item.GetOff(isRefresh: true, isForce: false);
        Record(hero, item, EquipSlot.eUnknow);
    }

    /// <param name="isForce">It was in effect already, so it stays so.</param>
    private static void Dress(Hero hero, EquipAttribute item, EquipSlot slot, bool isForce = false)
    {
        hero.equipList[(int)slot] = item;
        item.owner = hero;
        Record(hero, item, slot); // a god may forbid that hand
        item.PutOn(true, isForce);
    }

    private static void Record(Hero hero, EquipAttribute item, EquipSlot slot)
    {
        item.isEquiped = slot != EquipSlot.eUnknow;
        item.curEquipedSlot = slot;
        EquipDatabase.UpdateEquip(item.userEquipId, item.isEquiped, hero.isUsingBackupEquip, slot);
    }
}
