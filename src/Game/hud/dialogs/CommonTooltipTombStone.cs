/*
 * Shows the health, mana and up to two items that a tombstone holds, and hands them to the hero.
 * The public fields must be filled before Begin, which only reads them to set labels and slots.
 * OnConfirmClick gives everything or nothing, depending on the room in the bag, and then closes
 * the window in both cases; OnCancelClick just closes it.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What an earlier hero has left behind.</summary>
public sealed class CommonTooltipTombStone : CommonTooltipPanelBase
{
    private const float Width = 290, Height = 214, NameWidth = 86;

    public int mHp, mMp;
    /// <summary>
    /// Either may be missing, as null or with the slot eUnknow; Exists treats both alike.
    /// </summary>
    public EquipAttribute? mEquipAttr1, mEquipAttr2;
    public TombStone? mTombObj;

    public required Label hpLabel, mpLabel;
    public required ItemPicture slot1, slot2;
    public required Grid grid;

    public static SceneObject Build()
    {
        var window = UI.Window("tombstone_hint", Width, Height, "cm_tombstone");
        window.AddSprite("tomb_stone", -94, 12, 72, 72);
        window.AddText("at_tombstone", TextKind.Body, 42, 54).Clamp(180, 26, 2);
        window.AddSprite("mark_heart", -28, 32, 14, 14);
        window.AddSprite("mark_drop_mana", -28, 16, 14, 14);
        var slots = window.AddNode("slots", 42, -18);
        // The grid sits on the same node as the two slots, so it is the one that arranges them;
        // their own positions are both 0, 0.
        var panel = window.Add(new CommonTooltipTombStone
        {
            hpLabel = window.AddText("", TextKind.Value, -16, 32, TextAlign.Left),
            mpLabel = window.AddText("", TextKind.Value, -16, 16, TextAlign.Left),
            slot1 = AddSlot(slots),
            slot2 = AddSlot(slots),
            grid = slots.Add(new Grid { CellSize = new Vector2(NameWidth + 4, 36), IsCentered = true }),
        });
        window.AddPlate("cm_take_it", -66, 25 - Height / 2, panel.OnConfirmClick, 126);
        window.AddButton("cm_leave_it", 66, 25 - Height / 2, panel.OnCancelClick, 126);
        return window;
    }

    public override void Begin()
    {
        base.Begin();
        var hero = Hero.GetCurHero();
        // A hero who cannot heal sees +0, since that is all he would get. Without a hero the full
        // number is shown, and never as full.
        ShowGift(hpLabel, hero is { CanHeal: false } ? 0 : mHp, hero is not null && hero.IsFullHp());
        ShowGift(mpLabel, hero is { CanGainMana: false } ? 0 : mMp, hero is not null && hero.IsFullMp());
        Show(slot1, mEquipAttr1);
        Show(slot2, mEquipAttr2);
        // Has to follow both Show calls, which decide which slots are in use.
        grid.Reposition();
    }

    public override void OnBgMaskClick() { }

    public void OnCancelClick() => UnShow();

    /// <summary>Takes everything, if the bag has room for all of it.</summary>
    public void OnConfirmClick()
    {
        // Without a hero nothing is given and the window stays open.
        if (Hero.GetCurHero() is not { } hero) return;
        EquipAttribute[] items = [.. new[] { mEquipAttr1, mEquipAttr2 }.Where(Exists).Select(static item => item!)];
        // Checked before anything is handed over: with two items and one free place, health and
        // mana are not given either.
        if (hero.GetEmptyItemCount() < items.Length)
        {
            AudioManager.GetInstance()?.PlayWrong();
            CommonTooltip.Instance?.ShowToast(Localization.Get("at_not_enough_backpack_slot"), 3, false);
        }
        else
        {
            AudioManager.GetInstance()?.PlayGetTomb();
            for (int i = 0; i < items.Length; i++) Log.Info($"equip{i + 1} name => {items[i].name}");
            // Created before the hero receives anything and told only after the last gift;
            // whatever it is to report must stay between the two.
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

    /// <summary>
    /// Does nothing without a hero, or for an item that Exists refuses.
    /// </summary>
    public static void GetEquip(Hero? hero, EquipAttribute? item)
    {
        if (item is null || !Exists(item)) return;
        hero?.TakeEquip(item);
    }

    private static ItemPicture AddSlot(SceneObject slots)
    {
        var slot = slots.AddItem(0, 0, 36);
        // Show finds this label again through GetBelow, so the slot must keep it.
        slot.Owner.AddText("", TextKind.Small, 0, -28).Clamp(NameWidth, 20, 2);
        return slot;
    }

    /// <summary>Nobody has to spend it without knowing that it would be wasted.</summary>
    private static void ShowGift(Label label, int points, bool isFull) =>
        (label.Text, label.Color) = isFull ? (Localization.Get("at_reward_full"), UI.Worse) : ($"+{points}", points > 0 ? Color.White : UI.Worse);

    private static bool Exists(EquipAttribute? item) => item is { slot: not EquipSlot.eUnknow };

    private static void Show(ItemPicture slot, EquipAttribute? item)
    {
        slot.Owner.SetActive(Exists(item));
        // An unused slot keeps its old picture and name. That does no harm while it is hidden, as
        // the next item overwrites both.
        if (!Exists(item)) return;
        slot.Show(item!);
        var name = slot.Owner.GetBelow<Label>()!;
        (name.Text, name.Color) = (item!.GetMutiLanguageEquipName(), ItemPicture.ColorOf(item.quality));
    }
}
