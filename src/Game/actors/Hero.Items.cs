namespace Gorvath;

// What he wears, carries, and keeps ready.
public sealed partial class Hero
{
    /// <summary>The bag; an entry without an item is an empty slot.</summary>
    public List<EquipAttribute?> itemList = [];

    /// <summary>The weapons that rest: main hand and help hand.</summary>
    public List<EquipAttribute?> backupEquipList = [];

    /// <summary>He wears the second set.</summary>
    public bool isUsingBackupEquip;

    private bool isCheckingItems;

    /// <summary>Wears an item where it belongs, if there is room and he is able to.</summary>
    public bool PutOnEquipIfNotEquiped(EquipAttribute? attr) =>
        attr != null && (PutOnEquipIfNotEquiped(attr, attr.slot == EquipSlot.eDualWield ? EquipSlot.eMainHand : attr.slot)
            || attr.slot == EquipSlot.eDualWield && PutOnEquipIfNotEquiped(attr, EquipSlot.eHelpHand));

    public bool PutOnEquipIfNotEquiped(EquipAttribute? attr, EquipSlot slotType)
    {
        if (attr is null || attr.slot == EquipSlot.eUnknow || CheckIsEquiped(slotType) || !attr.IsfitRequire(this)) return false;
        bool isTwoHanded = attr.weaponByHand == WeaponByHand.eTwoHanded;
        if (!isHelpSlotEnabled && (slotType == EquipSlot.eHelpHand || attr.isDoubleWeapon)) return false;
        if (slotType == EquipSlot.eHelpHand && GetEquipBySlot(EquipSlot.eMainHand) is { weaponByHand: WeaponByHand.eTwoHanded }) return false;
        if (isTwoHanded && (CheckIsEquiped(EquipSlot.eMainHand) || CheckIsEquiped(EquipSlot.eHelpHand))) return false;
        attr.userEquipId = EquipDatabase.AddEquip(userHeroId, attr);
        attr.owner = this;
        attr.curEquipedSlot = slotType;
        attr.isEquiped = true;
        equipList[(int)slotType] = attr;
        attr.PutOn(isRefresh: true, isForce: false);
        EquipDatabase.UpdateEquip(attr.userEquipId, true, isUsingBackupEquip, slotType);
        return true;
    }

    /// <summary>Into the bag; -1 when that is full.</summary>
    public int PickUpEquip(EquipAttribute item)
    {
        int index = itemList.IndexOf(null);
        if (index >= 0) itemList[index] = item;
        return index;
    }

    public int GetEmptyItemCount() => itemList.Count(static item => item is null);

    /// <summary>Changes the set of weapons.</summary>
    public void SwitchEquipFromBackup(bool useBackup)
    {
        if (useBackup == isUsingBackupEquip) return;
        FinishBlows();
        foreach (int hand in (int[])[(int)EquipSlot.eMainHand, (int)EquipSlot.eHelpHand])
            (equipList[hand], backupEquipList[hand]) = (backupEquipList[hand], equipList[hand]);
        foreach (var rested in Weapons(backupEquipList)) rested.GetOff(isRefresh: true, isForce: false);
        foreach (var taken in Weapons(equipList))
        {
            taken.isEquiped = true;
            taken.PutOn(isRefresh: true, isForce: false);
        }
        isUsingBackupEquip = useBackup;
        switchDisplay.Show(GetEquipBySlot(EquipSlot.eMainHand));
        CheckIsTwoOffensiveEquips();
        InitAttr(isReset: false, isInitEquip: true, isInitBase: false);
        foreach (var taken in Weapons(equipList).Where(static taken => !taken.isValid)) TellUseless(taken);
    }

    /// <summary>The button on the battle page.</summary>
    public void OnSwitchBtnClick()
    {
        AudioManager.GetInstance()?.PlayWearing();
        SwitchEquipFromBackup(!isUsingBackupEquip);
        if (GetEquipBySlot(EquipSlot.eMainHand) is null) CommonTooltip.Instance?.ShowToast(Localization.Get("at_hands_empty"), 3, false);
    }

    /// <summary>
    /// His stats have changed: items that he can no longer use lose their effect, others get it back. What an item gives counts
    /// for its own requirements neither way, so none flips for ever.
    /// </summary>
    public void UpdateEquipedEquips()
    {
        if (isCheckingItems || !isInit) return; // a run that goes on has its stats only when all is restored
        isCheckingItems = true;
        var refused = new HashSet<EquipAttribute>();
        while (equipList.Count(item => item != null && HasFlipped(item, refused)) > 0) { }
        foreach (var rested in Weapons(backupEquipList)) rested.isValid = rested.IsfitRequire(this);
        isCheckingItems = false;
    }

    public void ClearEquipedEquipsEffect()
    {
        foreach (var item in equipList.ToArray()) item?.GetOff(isRefresh: true, isForce: false);
    }

    public override void InitEquip()
    {
        if (GetEquipBySlot(EquipSlot.eMainHand) is { } weapon) rangeMode = weapon.attackRange;
        base.InitEquip();
    }

    public override void CheckIsTwoOffensiveEquips() => isTwoOffensiveEquips = CheckHelpHandIsOffensive();

    public bool IsDoubleWeapon() => CheckIsEquiped(EquipSlot.eMainHand) && CheckHelpHandIsOffensive();

    /// <summary>Into the bag, and it is his.</summary>
    internal void Store(EquipAttribute item)
    {
        item.userEquipId = EquipDatabase.AddEquip(userHeroId, item);
        item.owner = this;
        PickUpEquip(item);
    }

    private bool HasFlipped(EquipAttribute item, HashSet<EquipAttribute> refused)
    {
        bool isFit = item.IsfitRequire(this);
        if (isFit == item.isValid || isFit && refused.Contains(item)) return false;
        if (isFit) item.PutOn(isRefresh: true, isForce: false);
        if (isFit && item.IsfitRequire(this)) return true;
        item.GetOff(isRefresh: true, isForce: true);
        if (!isFit) TellUseless(item);
        return refused.Add(item) && !isFit;
    }

    /// <summary>He wears it, and it does nothing for him. By the time that he reads it, something else may have made up for it.</summary>
    private void TellUseless(EquipAttribute item) => CommonTooltip.Instance?.ShowNews(() =>
        item.isValid || !equipList.Contains(item) || state == ActorState.eDied ? null
            : $"{item.name}{GameData.Colon}{Localization.Get(BackpackSlot.WhyNot(this, item, item.curEquipedSlot) ?? "at_can_not_equip")}", 3);

    private static IEnumerable<EquipAttribute> Weapons(List<EquipAttribute?> list) =>
        new[] { list[(int)EquipSlot.eMainHand], list[(int)EquipSlot.eHelpHand] }.OfType<EquipAttribute>();
}
