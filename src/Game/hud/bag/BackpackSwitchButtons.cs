/*
 * Draws one of the hero's two weapon sets as a numbered tab with an icon for each hand, and
 * switches to that set on a click. RefreshDisplay takes its state from the hero, so OnClick
 * changes only him and then asks BackpackInit to refresh.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>One of the two sets of weapons. A click takes it up.</summary>
public sealed class BackpackSwitchButtons : Component
{
    public required bool isBackup;
    public required Sprite plate, number, mainHand, helpHand;

    public void RefreshDisplay()
    {
        if (Hero.GetCurHero() is not { } hero) return;
        // The set in use lies in equipList and the other in backupEquipList, whatever their
        // numbers: while the second set is in use, the first tab reads backupEquipList.
        bool isOn = hero.isUsingBackupEquip == isBackup;
        plate.Owner.Need<Button>().NormalSprite = isOn ? "frame_tab_on" : "frame_tab";
        number.SpriteName = (isBackup ? "2_" : "1_") + (isOn ? "on" : "off");
        var set = isOn ? hero.equipList : hero.backupEquipList;
        Show(mainHand, set[(int)EquipSlot.eMainHand], isOn);
        Show(helpHand, set[(int)EquipSlot.eHelpHand], isOn);
    }

    public void OnClick()
    {
        BackpackSlot.SetClickSlotNone();
        if (Hero.GetCurHero() is not { } hero || hero.isUsingBackupEquip == isBackup) return;
        hero.SwitchEquipFromBackup(isBackup);
        BackpackInit.Instance.RefreshAll();
    }

    private static void Show(Sprite hand, EquipAttribute? item, bool isOn)
    {
        hand.SpriteName = item?.spriteName ?? "";
        hand.Alpha = isOn ? 1 : 0.5f;
    }
}
