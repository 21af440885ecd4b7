using Gorvath.Engine;

namespace Gorvath;

/// <summary>The temple, the last stop before the first floor: a god, a difficulty, and which way down.</summary>
public sealed partial class GodSelectScene : JoyStickComponent, IJoyStickPanel, IHintTarget, IGodBoxTarget
{
    /// <summary>The god whose statue was clicked last.</summary>
    public GodAttribute? curSelectAttr;

    /// <summary>One worship a visit.</summary>
    public bool isUsed;
    public required GodSelectItem[] godItem;

    GodAttribute? IGodBoxTarget.Offered => curSelectAttr;
    public required JoyStickButtonCollection joyStickButtons;
    public required SceneObject hardSelectObj;
    public required AlphaTween difficultyLevelTween;
    public required Label difficultyLevelLabel;

    /// <summary>The locks of the doors beside the way down.</summary>
    public required SceneObject endlessLock, brokenLock;

    private static readonly Color Grey = Color.Hex(0x6a6478);

    private UISelectButton? mSelectHardLevel;
    private bool mIsEndlessClick;

    public UISelectButton? SelectHardLevel
    {
        get => mSelectHardLevel;
        set
        {
            mSelectHardLevel?.UnSelect();
            mSelectHardLevel = value;
            value?.Select();
        }
    }

    public void OnGodClickByType(GodType type)
    {
        if (isUsed) return;
        curSelectAttr = GameData.godMap?.GetValueOrDefault(type);
        if (curSelectAttr is not { } god) return;
        if (!god.isUnlock)
        {
            AudioManager.GetInstance()?.PlayWrong();
            Toast("at_god_unheard", god.name);
            return;
        }
        int price = god.GetOutSatiGold();
        string? blessing = god.buffList.FirstOrDefault()?.detail, curse = god.extraDebuffList.FirstOrDefault()?.detail;
        string text = string.Format(Localization.Get("at_god_worship_tip"), god.detail, blessing, curse, price);
        CommonTooltip.Instance?.ShowGodBox(true, god.spriteName, text, price, this);
    }

    /// <summary>The dialog's answer: the player believes. Who can't pay may choose another god.</summary>
    public void OnGodBoxSelect()
    {
        if (isUsed || curSelectAttr is not { } god || Hero.GetCurHero() is not { } hero) return;
        int price = god.GetOutSatiGold();
        if (!hero.PickUpCoin(-price, true))
        {
            Toast("at_can_not_believe_god", price, 3);
            AudioManager.GetInstance()?.PlayWrong();
            return;
        }
        hero.Sati2God(god, isInGame: false);
        AudioManager.GetInstance()?.PlayBelieveGod();
        if (!GameData.IsFirstWorship) Toast("at_have_believe_god", god.name, god.ringName); // the first time a dialog tells more
        ShowChosen(god);
        GameData.StashData(false);
    }

    public void OnExitClick() => this.Leave(static () => GorvathScene.GotoLevel(1));

    public void OnEndlessClick()
    {
        mIsEndlessClick = true;
        Knock("cm_endless_mode", "at_endless_door_tip", ConquerType.eInfiniteMode);
    }

    public void OnDisappearClick()
    {
        mIsEndlessClick = false;
        Knock("cm_broken_mode", "at_broken_door_tip", ConquerType.eDownthrowMode);
    }

    /// <summary>The answer at a door: 0 goes through.</summary>
    public void OnHintButtonClick(int index)
    {
        if (index != 0) return;
        GameData.gameMode = mIsEndlessClick ? GameMode.eInfinite : GameMode.eDownthrow;
        GorvathScene.GotoLevel(1);
    }

    public void ProcessJoyStickInput()
    {
        if (GameControl.GetInstance() is not { } pad) return;
        if (pad.GetButtonDown(JoyStickControl.A) > 0) joyStickButtons.Current?.JoyStickClick();
        else if (pad.GetButtonDown(JoyStickControl.LeftStickX) is not 0 and var way) joyStickButtons.SelectNext(way > 0);
        else if (pad.GetButtonDown(JoyStickControl.Start) > 0) CommonTooltip.Instance?.ShowSetting(true, withButtons: true);
    }

    protected override void OnStarted()
    {
        AudioManager.GetInstance()?.PlayTemplePalaceSound();
        HelpBehavior.InitSideBar(); // who goes on with his run comes here first
        Run(Open());
    }

    private IEnumerator<Wait> Open()
    {
        yield return Wait.Until(static () => Hero.GetCurHero() is { isInit: true });
        foreach (var item in godItem) ShowStatue(item);
        if (GodAttribute.curGod is { } god)
        {
            if (Preferences.GetString("QVXStash") != "") ShowChosen(god); // he was paid for this run
            else god.BetrayalByNoDebuff();
        }
        BackpackInit.Reset(false);
        endlessLock.SetActive(!IsOpen(ConquerType.eInfiniteMode));
        brokenLock.SetActive(!IsOpen(ConquerType.eDownthrowMode));
        hardSelectObj.SetActive(!IsWordOfDoor);
        if (IsWordOfDoor)
        {
            GameData.sceneMode = SceneMode.eNightmare;
            GameData.CheckScemeMode();
        }
        joyStickButtons.Reset();
    }

    private void ShowChosen(GodAttribute god)
    {
        isUsed = true;
        foreach (var item in godItem)
        {
            if (item.type == god.type) item.sprite.SpriteName = god.spriteNameHL;
            else item.sprite.Color = Grey;
        }
    }

    private static void ShowStatue(GodSelectItem item)
    {
        item.Owner.SetActive(GameData.selectedConquer != ConquerType.eBanGodRef);
        if (GodAttribute.GetByType(item.type) is not { } god) return;
        item.sprite.SpriteName = god.isUnlock ? god.spriteName : god.spriteNameBroken;
        string Detail() => god.isUnlock ? god.detail : string.Format(Localization.Get("at_god_unheard"), god.name);
        item.Owner.Add(new HoverTip { Text = () => HoverTip.Compose(god.name, Detail()) });
    }

    /// <summary>A rune word that leads through a door.</summary>
    private static bool IsWordOfDoor => GameData.selectedConquer is ConquerType.eInfiniteMode or ConquerType.eDownthrowMode;

    /// <summary>A run has one mode, and his rune word has chosen it: the other door stays shut.</summary>
    private static bool IsBarred(ConquerType conquest) => IsWordOfDoor && GameData.selectedConquer != conquest;

    /// <summary>A door opens to whoever has won the game or has learned its rune word; others only hear what lies behind it.</summary>
    private static bool IsOpen(ConquerType conquest) =>
        !IsBarred(conquest) && (GameData.CheckGamePass() || GameData.conquerBaseMap?.GetValueOrDefault(conquest) is { isUnlock: true });

    /// <summary>What lies behind it, and what opens it or keeps it shut.</summary>
    private static string Behind(string text, ConquerType conquest)
    {
        string behind = Localization.Get(text);
        if (IsBarred(conquest))
            return $"{behind}\n{string.Format(Localization.Get("at_door_barred"), GameData.conquerBaseMap?.GetValueOrDefault(GameData.selectedConquer)?.name)}";
        return IsOpen(conquest) ? behind : $"{behind}\n{Localization.Get("at_door_opens")}";
    }

    private void Knock(string title, string text, ConquerType conquest)
    {
        bool isOpen = IsOpen(conquest);
        string? cancel = isOpen ? Localization.Get("cm_cancel") : null;
        CommonTooltip.Instance?.ShowHintTip(
            true, Localization.Get(title), Behind(text, conquest), Localization.Get("cm_confirm"), cancel, isOpen ? this : null);
    }

    private static void Toast(string key, params object[] values) => CommonTooltip.Instance?.ShowToast(string.Format(Localization.Get(key), values), 3, false);
}
