using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What an earlier hero has left behind.</summary>
public sealed class CommonTooltipTombStone : CommonTooltipPanelBase
{
    private const float Width = 290, Height = 186;

    public int mHp, mMp;
    public EquipAttribute? mEquipAttr1, mEquipAttr2;
    public TombStone? mTombObj;

    public required Label hpLabel, mpLabel;
    public required ItemPicture slot1, slot2;
    public required Grid grid;

    public static SceneObject Build()
    {
        var window = UI.Window("tombstone_hint", Width, Height, "cm_tombstone");
        window.AddSprite("tomb_stone", -88, 12, 72, 72);
        window.AddText("at_tombstone", TextKind.Body, 38, 38).Clamp(170, 26, 2);
        window.AddSprite("mark_heart", -24, 12, 14, 14);
        window.AddSprite("mark_drop_mana", 46, 12, 14, 14);
        var slots = window.AddNode("slots", 38, -20);
        var panel = window.Add(new CommonTooltipTombStone
        {
            hpLabel = window.AddText("", TextKind.Value, -12, 12, TextAlign.Left),
            mpLabel = window.AddText("", TextKind.Value, 58, 12, TextAlign.Left),
            slot1 = slots.AddItem(0, 0, 36),
            slot2 = slots.AddItem(0, 0, 36),
            grid = slots.Add(new Grid { CellSize = new Vector2(42, 36), IsCentered = true }),
        });
        window.AddPlate("cm_take_it", -66, 25 - Height / 2, panel.OnConfirmClick, 126);
        window.AddButton("cm_leave_it", 66, 25 - Height / 2, panel.OnCancelClick, 126);
        return window;
    }

    public override void Begin()
    {
        base.Begin();
        (hpLabel.Text, mpLabel.Text) = ($"+{mHp}", $"+{mMp}");
        Show(slot1, mEquipAttr1);
        Show(slot2, mEquipAttr2);
        grid.Reposition();
    }

    public override void OnBgMaskClick() { }

    public void OnCancelClick() => UnShow();

    /// <summary>Takes everything, if the bag has room for all of it.</summary>
    public void OnConfirmClick()
    {
        if (Hero.GetCurHero() is not { } hero) return;
        EquipAttribute[] items = [.. new[] { mEquipAttr1, mEquipAttr2 }.Where(Exists).Select(static item => item!)];
        if (hero.GetEmptyItemCount() < items.Length)
        {
            AudioManager.GetInstance()?.PlayWrong();
            CommonTooltip.Instance?.ShowToast(Localization.Get("at_not_enough_backpack_slot"), 3, false);
        }
        else
        {
            AudioManager.GetInstance()?.PlayGetTomb();
            for (int i = 0; i < items.Length; i++) Log.Info($"equip{i + 1} name => {items[i].name}");
            var before = new Tally();
            hero.RestoreMagic(mMp);
            hero.RestoreHp(mHp);
            foreach (var item in items) GetEquip(hero, item);
            mTombObj?.TakeAway();
            before.Tell();
            Preferences.SetString("HeroGift", ""); // the profile forgets it with the next save of the run, which has what was in it
        }
        SteamWork.UnlockAchievement(AchType.eACH44);
        UnShow();
    }

    public static void GetEquip(Hero? hero, EquipAttribute? item)
    {
        if (item is null || !Exists(item)) return;
        hero?.TakeEquip(item);
    }

    private static bool Exists(EquipAttribute? item) => item is { slot: not EquipSlot.eUnknow };

    private static void Show(ItemPicture slot, EquipAttribute? item)
    {
        slot.Owner.SetActive(Exists(item));
        if (Exists(item)) slot.Show(item!);
    }
}
