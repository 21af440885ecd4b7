using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The menu. Every run starts here, or goes on.</summary>
public sealed class MainSceneMainPanel : JoyStickComponent, IJoyStickPanel, IHintTarget
{
    /// <summary>Units between two entries; a new player has few of them.</summary>
    private const float Close = 18, Wide = 26;

    /// <summary>Where the golden entry stands, and how much room it needs before the next.</summary>
    private const float Plate = -57, BelowPlate = 23;

    private static readonly OnChangeSceneBefore BeginRun = static () => GameData.isNewGame = GorvathScene.isFirstEnterScene = true;

    /// <summary>Where players write to. Without it there is no button for it.</summary>
    private static string Mail => GameData.configMap?.GetValueOrDefault("support_mail") ?? "";

    /// <summary>A hero waits down there, and going on is what matters most.</summary>
    private static bool HasRun => GameData.hasTutorialForceShowed && Preferences.GetInt("GamePause") != 0 && Preferences.GetString("QVXStash") != "";

    /// <summary>The run that can go on has not seen its first floor.</summary>
    private static bool IsWaiting => GameSaveManager.GetInstance().GetGameStash() is { curLvl: 0 };

    public MainScene mainScene = null!;
    public required Grid grid;
    public required UIButton continueBtnObj, tutorialBtnObj, emailBtnObj;
    public required JoyStickButtonCollection buttonCollection;

    public static MainSceneMainPanel Build(SceneObject scene)
    {
        var root = scene.AddNode("main_panel");
        var (plate, column) = (root.AddNode("plate", 0, Plate), root.AddNode("grid"));
        MainSceneMainPanel panel = null!;
        var goOn = AddEntry(plate, "cm_continue_run", () => panel.OnContinueClick(), isPlate: true);
        var start = AddEntry(HasRun ? column : plate, "cm_start", () => panel.OnStartBtnClick(), isPlate: !HasRun);
        var scores = AddEntry(column, "cm_leaderboards", () => panel.OnScoresClick());
        var achievements = AddEntry(column, "cm_achievements", () => panel.OnGameCenterClick());
        var tutorial = AddEntry(column, "cm_tutorial", () => panel.OnTutorialBtnClick());
        var credits = AddEntry(column, "cm_credits", () => panel.OnAboutusClick());
        var settings = AddEntry(column, "cm_setting", () => panel.OnSettingBtnClick());
        var mail = root.AddSprite("button_mail", 0, 0, 26, 26).MakeButton(OnEmailClick);
        mail.Owner.Add(new Anchor { Side = new(0, 0), Offset = new(24, 21) });
        mail.Owner.Add(HoverTip.Of("cm_mail", "cm_mail_detail"));
        return panel = root.Add(new MainSceneMainPanel
        {
            grid = column.Add(new Grid { PerLine = 1 }),
            continueBtnObj = goOn,
            tutorialBtnObj = tutorial,
            emailBtnObj = mail,
            buttonCollection = root.Add(new JoyStickButtonCollection
            {
                objects = [goOn.Owner, start.Owner, scores.Owner, achievements.Owner, tutorial.Owner, credits.Owner, settings.Owner, mail.Owner],
            }),
        });
    }

    public void OnStartBtnClick()
    {
        if (!GameData.hasTutorialForceShowed) OnTutorialBtnClick();
        else if (!continueBtnObj.Owner.IsActive) GotoSelectView(GameMode.eNormal);
        else if (IsWaiting) OnContinueClick(); // nobody is down there yet, and what he has paid for is his
        else CommonTooltip.Instance?.Ask(Localization.Get("at_start_but_continue_exist"), this, isLoss: true);
    }

    /// <summary>The answer whether a new run may replace the old one: 0 is yes.</summary>
    public void OnHintButtonClick(int index)
    {
        if (index == 0) GotoSelectView(GameMode.eNormal);
    }

    public void GotoSelectView(GameMode mode) => this.Leave(() =>
    {
        GameData.gameMode = mode;
        Loading.GotoShopScene(BeginRun);
    });

    /// <summary>
    /// Level 0 leads to the floor on which the run was put aside. One that has not begun yet waits in the gatehouse, or in the temple
    /// once a god was paid there.
    /// </summary>
    public void OnContinueClick() => this.Leave(static () =>
    {
        GameData.isNewGame = false;
        GorvathScene.isFirstEnterScene = true;
        if (!IsWaiting) GorvathScene.GotoLevel(0);
        else if (GameSaveManager.GetInstance().GetHeroStash() is { curGodType: not GodType.eUnkonw }) GoTo(GameData.GetGorvathGodLevelName());
        else Loading.GotoShopScene(null);
    });

    public void OnTutorialBtnClick() => this.Leave(static () => GoTo(GameData.GetGorvathTutorialLevelName()));

    public void OnSettingBtnClick() => CommonTooltip.Instance?.ShowSetting(true);

    public void OnAboutusClick()
    {
        mainScene.DismissAllPanel();
        mainScene.aboutusPanel.Owner.SetActive(true);
        mainScene.aboutusPanel.StartScroll();
    }

    public void OnScoresClick()
    {
        mainScene.DismissAllPanel();
        mainScene.leaderBoardPanel.Show();
    }

    public void OnGameCenterClick()
    {
        CommonTooltip.Instance?.ShowAchievements(true);
        Log.Info("Show Achievements UI");
    }

    public static void OnEmailClick() => App.OpenAddress("mailto:" + Mail);

    public void ProcessJoyStickInput()
    {
        if (GameControl.GetInstance() is not { } pad) return;
        if (pad.GetButtonDown(JoyStickControl.LeftStickY) is not 0 and var way) buttonCollection.SelectNext(after: way < 0);
        else if (pad.GetButtonDown(JoyStickControl.A) > 0) buttonCollection.Current?.JoyStickClick();
    }

    protected override void OnStarted()
    {
        AudioManager.GetInstance()?.PlayMainBg();
        bool isKnown = GameData.hasTutorialForceShowed;
        tutorialBtnObj.Owner.SetActive(isKnown);
        continueBtnObj.Owner.SetActive(HasRun);
        emailBtnObj.Owner.SetActive(Mail != "");
        grid.CellSize = new Vector2(0, isKnown ? Close : Wide);
        grid.Owner.Position = new Vector2(0, Plate - Math.Max(grid.CellSize.Y, BelowPlate));
        grid.Reposition();
        buttonCollection.Reset();
    }

    private static void GoTo(string scene) => CommonTooltip.Instance?.ShowLoading(scene);

    /// <summary>Words alone, but for the one that matters most; the others get their ground under the pointer.</summary>
    private static UIButton AddEntry(SceneObject column, string text, Action clicked, bool isPlate = false)
    {
        var ground = column.AddFrame(isPlate ? "frame_plate" : "none", 0, 0, isPlate ? 125 : 112, isPlate ? 19 : 16);
        var label = ground.Owner.AddText(text, TextKind.Title, 0, isPlate ? 0 : 0.5f);
        label.Style = label.Style with { Size = 11.5f, Fit = TextFit.Shrink, Width = 108, MaxLines = 1, Align = TextAlign.Center };
        label.Look = label.Look with { Color = isPlate ? UI.Cream : Color.Hex(0xe6d3a8), Outline = 0.8f };
        var button = ground.MakeButton(clicked);
        if (!isPlate) (button.HoverSprite, button.PressedSprite) = ("menu_light", "menu_light_pressed");
        return button;
    }
}
