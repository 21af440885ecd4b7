using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The bag's window. It shows the bag beside what the hero wears, or beside a shop. It is made on first use and stays for good.
/// Its partial files build it and bring it in line with the hero.
/// </summary>
public sealed partial class BackpackInit : Component
{
    public static readonly string
        morvanePanel = "backpack/morvane_meger_panel", equipShopPanel = "backpack/equip_shop_panel", propShopPanel = "backpack/item_change_panel",
        tatooPanel = "backpack/tatoo_panel", skillShop = "backpack/skill_by_panel";

    private static readonly Dictionary<BackpackType, string> sidePanels = new()
    {
        [BackpackType.eFurnaceMorvane] = morvanePanel,
        [BackpackType.eEquipShop] = equipShopPanel,
        [BackpackType.ePropShop] = propShopPanel,
        [BackpackType.eTatoo] = tatooPanel,
        [BackpackType.eSkillShop] = skillShop,
    };

    private static BackpackInit? mInstance;

    /// <summary>The face that is open.</summary>
    public BackpackType type = BackpackType.eBackpack;

    private bool isShown;

    /// <summary>Whose changes the open window follows.</summary>
    private Hero? watched;

    public static BackpackInit Instance => GetInstance() ?? Templates.Instantiate(GameData.GetRootPrefabPath("back_pack_new")).Need<BackpackInit>();

    /// <summary>While it is open, board, skills and props take no input.</summary>
    public static bool isOpen => GetInstance() is { isShown: true };

    /// <summary>In the dungeon the page beside the board tells which floor this is.</summary>
    public static bool hasTopBar { get; private set; }

    /// <summary>Lies above the window, for what flies to its counters. Its places are those of the board.</summary>
    public static SceneObject fxPanel
    {
        get
        {
            GameMacro.PutOnBoard(Instance.flights);
            return Instance.flights;
        }
    }

    /// <summary>The same, but never makes it.</summary>
    public static BackpackInit? GetInstance() => mInstance.OrNone();

    public static void Show(BackpackType tp) => Instance.Open(tp);

    public static void CloseIfOpen()
    {
        if (isOpen) Close(true);
    }

    public static void Close(bool withSound)
    {
        if (withSound) AudioManager.GetInstance()?.PlayCloseBackpack();
        HeadUI.ResetUIState();
        Reset(hasTopBar);
    }

    /// <summary>On the cross, or beside the window: a cell may lie below.</summary>
    public static void CloseByClick()
    {
        Close(true);
        CommonTooltip.Instance?.TakeLateClick();
    }

    /// <summary>Closed, with the bag back in its own window.</summary>
    /// <param name="withTopBar">See <see cref="hasTopBar"/>.</param>
    public static void Reset(bool withTopBar)
    {
        var window = Instance;
        hasTopBar = withTopBar;
        window.isShown = false;
        window.Watch(null);
        BackpackSlot.mDraggedSlot?.CancelDrag();
        BackpackSlot.SetClickSlotNone();
        window.ShowEquipTip(false);
        window.HideFaces();
        window.backColliderPanel.SetActive(false);
        if (Hero.GetCurHero() is { } hero) hero.bagBtn.NormalSprite = "bag_btn";
    }

    /// <summary>Closes the bag, as its button does that lies there. A shop may be gone for good once it is closed.</summary>
    private void OnClickBeside()
    {
        if (type == BackpackType.eBackpack) CloseByClick();
    }

    /// <summary>Null for an unknown path.</summary>
    public T? AddQVXPanel<T>(string path) where T : QVXPanel => QVXPanel.AddPanelTo<T>(path, root);

    protected override void OnCreated()
    {
        if (GetInstance() != null)
        {
            Owner.Destroy();
            return;
        }
        mInstance = this;
        Owner.KeepAcrossScenes();
        Reset(hasTopBar);
    }

    protected override void OnStep()
    {
        if (!isShown) return;
        if (isStale)
        {
            RefreshAll();
            if (type == BackpackType.eSkillShop) QVXPanel.GetPanel<BackpackSkillShopPanel>(skillShop)?.RefreshSkillAvailableByHeroAttribute();
        }
        ShowPurse(); // gold and keys land at any time
    }

    private void Open(BackpackType tp)
    {
        BackpackSidePanel? side = null;
        if (sidePanels.TryGetValue(tp, out string? path))
        {
            HideFaces(); // the bag must not lie in a panel that is made anew
            side = AddQVXPanel<BackpackSidePanel>(path);
        }
        else if (tp != BackpackType.eBackpack) return;
        if (!isShown && side is null) AudioManager.GetInstance()?.PlayOpenBackpack();
        else if (!isShown) AudioManager.GetInstance()?.PlayUnLockShop();
        BackpackSlot.SetClickSlotNone();
        HideFaces();
        type = tp;
        isShown = true;
        backColliderPanel.SetActive(true);
        personalPanel.SetActive(side is null);
        side?.Init();
        AdjustBagPosition(side);
        RefreshAll();
        Watch(Hero.GetCurHero());
        if (watched != null) watched.bagBtn.NormalSprite = "bag_btn_close";
    }

    private void HideFaces()
    {
        type = BackpackType.eBackpack;
        AdjustBagPosition(null);
        personalPanel.SetActive(false);
        foreach (string path in sidePanels.Values) QVXPanel.GetPanel<BackpackSidePanel>(path)?.Owner.SetActive(false);
    }

    private void Watch(Hero? hero)
    {
        if (watched != null) watched.onHeroAttributeChange -= OnHeroAttributeChange;
        watched = hero;
        if (watched != null) watched.onHeroAttributeChange += OnHeroAttributeChange;
    }

    /// <summary>Comes several times while an item changes its place, so the window waits for the next frame.</summary>
    private void OnHeroAttributeChange() => isStale = true;
}
