/*
 * Walks the parts of the game set in the dungeon: the tutorial, floors and bosses, the page beside
 * the board, the bag and the shops. A walk starts with Begin, goes to a floor, brings the game
 * into some state, lets it run for a moment so that things settle, and then calls Show. That state
 * is global (GameData, Me, BackpackInit), so the order of the steps decides what a view holds.
 * Views of an empty page or bag come before Enrich, which fills purse, levels and props for the
 * later ones.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

// Floors, and what stands beside them.
public abstract partial class Gallery
{
    private const int Plenty = 12_345;

    private void ShowTutorial()
    {
        Begin(GameData.GetMainLevelName());
        Go(GameData.GetGorvathTutorialLevelName());
        World.Run(1);
        // Learn calls back with a step counted from 0, so step 0 becomes step_01. The view after
        // the last step is taken once Learn has returned.
        Pupil.Learn(step =>
        {
            World.Run(1); // the last soul has landed
            Show($"step_{step + 1:00}");
        });
        Show("step_16");
    }

    private void ShowFloors()
    {
        Begin(GameData.GetMainLevelName());
        // A floor is shown twice, first as it is entered and then with OpenAll done, so the closed
        // view has to come first.
        foreach (int floor in (int[])[1, 5, 9, 14, 19])
        {
            Enter(floor);
            Show($"floor_{floor:00}");
            Dungeon.OpenAll();
            Show($"floor_{floor:00}_open");
        }
        Enter(GameData.GetGameMaxFloor());
        Show("boss");
        foreach (var mode in (SceneMode[])[SceneMode.eNightmare, SceneMode.eHell])
        {
            Enter(GameData.GetGameMaxFloor(), mode: mode);
            // The slice keeps the five characters of "boss_" and the second part drops the leading
            // e of the enum name: eNightmare gives boss_Nightmare. The number in the slice must
            // match the length of the prefix.
            Show($"boss_{mode}"[..5] + $"{mode}"[1..]);
        }
        // Both bounds are left out, as eUnknow and eMax only fence the real themes.
        foreach (var theme in Enum.GetValues<SpecialSceneType>().Where(static one => one is > SpecialSceneType.eUnknow and < SpecialSceneType.eMax))
        {
            GameData.ResetAllData();
            var run = GameSaveManager.GetInstance().GetGameStash()!; // the last boss's goes on
            (run.curLvl, run.sceneMode, run.curSpecialSceneType) = (5, SceneMode.eNormal, theme);
            // The stash is rewritten first and the run marked as not new, both before Enter, with
            // curLvl and the entered floor both 5.
            GameData.isNewGame = false;
            Enter(5);
            if (theme == SpecialSceneType.eDisappearing) GorvathScene.ShowCaving();
            World.Run(0.3f);
            Show($"theme_{theme}"[..6] + $"{theme}"[1..]);
            // Enter clears toasts only up to its own end; one that comes up in the 0.3 seconds
            // after it would reach into the next theme.
            Dialogs.ClearToast();
        }
        foreach (var mode in (GameMode[])[GameMode.eInfinite, GameMode.eDownthrow])
        {
            GameData.ResetAllData();
            // The mode is set after the reset and before Enter, so that the reset cannot undo it
            // and the floor is built under it.
            GameData.gameMode = mode;
            Enter(11);
            Show($"mode_{mode}"[..5] + $"{mode}"[1..]);
        }
    }

    /// <summary>The page beside the board, empty and as full as it can get.</summary>
    private void ShowPage()
    {
        Begin(GameData.GetMainLevelName());
        Enter(3);
        ShowHovers("hover");
        Enrich();
        // States without a sprite name have no icon to show, so they are left out before the first
        // six blessings and nine curses are taken.
        var blessings = Enum.GetValues<ActorBuffState>().Where(static state => !string.IsNullOrEmpty(BuffIcon.GetBuffSpriteNameByType(state)));
        var curses = Enum.GetValues<ActorDebuffState>().Where(static state => !string.IsNullOrEmpty(DebuffIcon.GetDebuffSpriteNameByType(state)));
        foreach (var state in blessings.Take(6)) BuffManagerBase.GetInstance().setBuff(state, 3);
        foreach (var state in curses.Take(9)) BuffManagerBase.GetInstance().setDeBuff(state, 3);
        World.Run(0.3f);
        Show("full");
        ShowHovers("full_hover");
        ShowDialog("hero_sheet", static () => Dialogs.ShowHeroStatus(true));
        // ClearList closes the sheet at the end of a pass, so each pass opens it anew and fetches
        // the panel again. The count restarts too, which gives both blessings and curses one view
        // that is not marked as one of many.
        foreach (bool isBad in (bool[])[false, true])
        {
            int place = 0;
            Dialogs.ShowHeroStatus(true);
            var sheet = Panel<CommonTooltipHeroStatus>(CommonTooltip.heroStatusPanel);
            foreach (var icon in (HeroStatusPanelSelectButton[])(isBad ? sheet.debuffIcons : sheet.buffIcons))
            {
                if (!icon.Owner.IsShown) continue;
                icon.OnClick();
                World.Run(0.2f);
                // Arguments are evaluated from left to right, so place is already raised when it
                // is compared: the first icon gets number 1 and isOneOfMany false, the second gets
                // 2 and true.
                Show($"hero_sheet_{(isBad ? "debuff" : "buff")}_{++place}", isOneOfMany: place > 1);
            }
            CommonTooltipPanelBase.ClearList();
        }
        // Asks for a loss of all but 3 of the present health, for example 97 of 100. It comes
        // last, as the views before it want a healthy hero.
        Me.LoseHpEx(Me.Hp - 3, 1);
        World.Run(0.7f);
        Show("close_to_death");
    }

    private void ShowBag()
    {
        Begin(GameData.GetMainLevelName());
        Enter(3);
        BackpackInit.Show(BackpackType.eBackpack);
        World.Run(0.4f);
        Show("bag");
        ShowHovers("hover");
        Enrich();
        // The bag is still open here, which Wear needs, as it works through the slots on screen.
        // Wear also uses the first bag place as its stopover, so the bag is filled only
        // afterwards.
        foreach (var slot in Enum.GetValues<EquipSlot>().Where(static slot => slot is > EquipSlot.eUnknow and < EquipSlot.eMax)) Wear(slot);
        // Quality runs 1, 2, 3, 1 and so on with the place, so the first three items cover three
        // qualities. That is why only the items after them count as one of many below.
        for (int i = 0; i < Me.itemList.Count; i++) Me.itemList[i] = Item((EquipQuality)(1 + i % 3), i);
        BackpackInit.Instance.RefreshAll();
        World.Run(0.3f);
        Show("bag_full");
        for (int i = 0; i < Me.itemList.Count; i++) ShowSlot($"item_{i + 1:00}", BackpackInit.Instance.itemSlotList[i], isOneOfMany: i > 2);
        foreach (var slot in BackpackInit.Instance.equipSlotList.OfType<BackpackEquipSlot>()) ShowSlot($"worn_{slot.Owner.Name}", slot, isOneOfMany: true);
        BackpackInit.Close(false);
        ShowDialog("item_sheet", () => Dialogs.ShowEquipDetail(true, Me.itemList[2], 120));
    }

    private void ShowShops()
    {
        Begin(GameData.GetMainLevelName());
        Enter(3);
        Enrich();
        foreach (var face in (BackpackType[])
            [BackpackType.eEquipShop, BackpackType.ePropShop, BackpackType.eSkillShop, BackpackType.eFurnaceMorvane, BackpackType.eTatoo])
        {
            string name = $"{face}"[1..];
            BackpackInit.Show(face);
            World.Run(0.4f);
            Show(name);
            // The panels keep their wares in lists of different names and types. A face without
            // wares to click gets an empty list, and ShowOffers then shows nothing.
            IEnumerable<Component> offers = face switch
            {
                BackpackType.eEquipShop => Panel<BackpackEquipShopPanel>(BackpackInit.equipShopPanel).equipSlotList,
                BackpackType.ePropShop => Panel<BackpackPropShopPanel>(BackpackInit.propShopPanel).saleList,
                BackpackType.eSkillShop => Panel<BackpackSkillShopPanel>(BackpackInit.skillShop).saleList,
                _ => [],
            };
            ShowOffers(name, offers.Select(static offer => offer.Owner));
            // Must run before the face is closed, as it works on the open furnace panel.
            if (face == BackpackType.eFurnaceMorvane) ShowFurnace();
            BackpackInit.Close(false);
        }
        foreach (var god in GameData.godMap!.Values)
        {
            // The former god is dropped and the new one unlocked and taken on before the shop
            // opens, so that the panel is built for this god.
            GodAttribute.curGod = null;
            god.isUnlock = true;
            Me.Sati2God(god, isInGame: false);
            BackpackInit.Show(BackpackType.eTatoo);
            World.Run(0.4f);
            // The name loses the six characters of "eGodOf": eGodOfRock gives tattoo_Rock.
            string name = $"tattoo_{god.type}"[..7] + $"{god.type}"[6..];
            Show(name, isOneOfMany: true);
            var tattooist = Panel<BackpackTatooPanel>(BackpackInit.tatooPanel);
            for (int i = 0; i < 3; i++) tattooist.OnUpgradeBtnClick();
            World.Run(0.3f);
            foreach (var tattoo in tattooist.buttonList.Where(static one => one.Attr != null))
            {
                tattooist.Select = tattoo;
                World.Frame();
                // Only the first tattoo of eGodOfRock counts as a view of its own; the others
                // differ from it just in their texts.
                Show($"{name}_{tattoo.Owner.Name}", isOneOfMany: god.type != GodType.eGodOfRock || tattoo != tattooist.buttonList[0]);
            }
            BackpackInit.Close(false);
            CommonTooltipPanelBase.ClearList();
            Dialogs.ClearToast();
        }
    }

    private void ShowFurnace()
    {
        var furnace = Panel<BackpackFuranceMorvanePanel>(BackpackInit.morvanePanel);
        // Puts one stone from the bag into each place of the furnace, so the bag must list at
        // least as many stones as there are places. Enrich has run before and set the stone counts
        // to 12.
        for (int i = 0; i < furnace.morvanes.Count; i++) furnace.morvanes[i].Replace(furnace.backpackStones[i]);
        World.Run(0.2f);
        Show("furnace_ready");
        furnace.OnFuranceNewRuneButtonClick();
        World.Run(0.3f);
        Show("furnace_done");
    }

    /// <summary>He has all that fits.</summary>
    private static void Enrich()
    {
        GameData.userProperty!.goldCoins = Plenty;
        GameData.userKeys = 12;
        foreach (var stones in GameData.starList!) stones.starNums = 12;
        for (int level = 0; level < 15; level++) Me.ForceLevelUpgrade();
        // Fifteen level-ups can leave tips, panels and toasts behind. They get two seconds to
        // appear and are then closed, so that they don't cover the next view.
        World.Run(2);
        Dungeon.CloseTips();
        CommonTooltipPanelBase.ClearList();
        Dialogs.ClearToast();
        PropUIManager.PickUpRandomProp(GameMacro.propSlotNum);
        MagicBltUI.IncreaseValToMax();
    }

    private static EquipAttribute Item(EquipQuality quality, int place)
    {
        var items = TreasureManager.GetRandomEquipListByQuality(quality, 8);
        // The remainder keeps any place inside the list: with 8 items, place 9 takes item 1. The
        // list must not be empty.
        var item = items[place % items.Count];
        item.owner = Me;
        return item;
    }

    /// <summary>
    /// Puts on the first item the table has for this slot, by the same right click a player would
    /// use. The slot is emptied first and stays empty if the table has no row for it. Whatever lay
    /// in the first bag place is overwritten.
    /// </summary>
    private static void Wear(EquipSlot slot)
    {
        BackpackEquipSlot.DropEquipBySlot(slot);
        if (GameData.equipBaseMap!.Values.FirstOrDefault(row => row.slot == slot) is not { } row) return;
        // Works on a clone, so that the new owner and the waived strength stay out of the shared
        // table.
        var item = row.DeepClone<EquipAttribute>();
        (item.requiredStrength, item.owner) = (0, Me);
        Me.itemList[0] = item;
        // The slot on screen has to learn of the new item before it can be clicked.
        BackpackInit.Instance.RefreshAll();
        BackpackInit.Instance.itemSlotList[0].OnRightButtonClick();
    }

    private void ShowSlot(string name, BackpackSlot slot, bool isOneOfMany)
    {
        if (!BackpackSlot.IsEquipExist(slot.attr)) return;
        Click(slot.Owner.WorldPosition);
        World.Run(0.3f);
        Show(name, isOneOfMany);
        // Takes the selection back, so that the next slot is clicked with nothing selected.
        BackpackSlot.SetClickSlotNone();
    }
}
