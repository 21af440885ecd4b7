/*
 * Shows the title and lets the player in unless the saves are in trouble. Build assembles the
 * scene, OnCreated tells what SteamWork has found, and OnStarted gives the button its pictures for
 * the language. SteamWork.Obstacle steers the rest: while it is not empty, a click on the button
 * brings the dialog up again, and the answer comes back through OnHintButtonClick. With no
 * obstacle the click asks for the loading screen of the main level and hands it LoadData as the
 * step before.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The title. Its button closes the doors, and the game's data is read behind them.</summary>
public sealed class GameLogoScene : JoyStickComponent, IJoyStickPanel, IHintTarget
{
    /// <summary>The word on the button, and the name of its picture.</summary>
    public static readonly Dictionary<LanguageType, (string Name, string Word)> EnterWords = new()
    {
        [LanguageType.eEn] = ("enter_button_e", "Enter"),
        [LanguageType.eChs] = ("enter_button", "进入"),
        [LanguageType.eChsHexie] = ("enter_button", "进入"),
        [LanguageType.eJap] = ("enter_button_jap", "はじめる"),
        [LanguageType.eGer] = ("enter_button_ger", "Hinein"),
        [LanguageType.eFr] = ("enter_button_fr", "Entrer"),
        [LanguageType.eSpa] = ("enter_button_spa", "Entrar"),
        [LanguageType.ePor] = ("enter_button_por", "Entrar"),
        [LanguageType.eRus] = ("enter_button_rus", "Войти"),
    };

    private static readonly OnChangeSceneBefore LoadData = static () => AsyncLoader.StartLoad(isChangeLanguage: false);

    public required UIButton enterBtn;

    public static void Build()
    {
        var root = new SceneObject("game_logo_scene");
        root.AddSprite("arrival");
        root.AddSparks(Sparks.Wisps, ArrivalLook.Mouth.X, ArrivalLook.Mouth.Y);
        root.AddSprite("game_title", 0, 150);
        var button = root.AddSprite("enter_button", 0, -165).MakeButton();
        var scene = root.Add(new GameLogoScene { enterBtn = button });
        button.Clicked = scene.OnEnterClick;
        var night = root.AddNode("night");
        night.Add(new Shade(Color.Black));
        night.Add<Stretch>();
        night.Add(new AlphaTween { From = 1, To = 0, Duration = 1.2f, PlaysAtOnce = true });
    }

    /// <summary>The same button under the pointer.</summary>
    public static string Lit(string name) => name + (name == "enter_button" ? "_01" : "01");

    public static void Prepare() => UI.Prepare("arrival", "game_title", "door_left", "door_right");

    public void OnEnterClick()
    {
        if (SteamWork.Obstacle != "") TellFindings();
        else CommonTooltip.Instance?.ShowLoading(GameData.GetMainLevelName(), before: LoadData);
    }

    public void ProcessJoyStickInput()
    {
        // Start is asked first, so pressing both at once opens the settings and leaves the button
        // alone.
        if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.Start) > 0) CommonTooltip.Instance?.ShowSetting(true);
        else if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.A) > 0) enterBtn.JoyStickClick();
    }

    /// <summary>The answer of a player whose profile can't be used: 0 to go on or to try again, 1 to leave.</summary>
    public void OnHintButtonClick(int index)
    {
        // An obstacle outside these three gets a dialog with a single button that says quit, so
        // the answer 0 has to quit there as well.
        if (index == 1 || SteamWork.Obstacle is not (SteamWork.Damaged or SteamWork.Locked or SteamWork.NoRoom)) App.Quit();
        else if (SteamWork.Obstacle == SteamWork.Damaged) SteamWork.GiveUpProfile();
        else
        {
            // Locked and NoRoom may have passed, so the saves are read anew; TellFindings then
            // asks again if an obstacle is still there.
            SteamWork.ReadAll();
            TellFindings();
        }
    }

    protected override void OnCreated()
    {
        // Comes first, so that the clearing can't take away the dialog that TellFindings may open.
        CommonTooltip.Instance?.ClearAll();
        TellFindings();
    }

    protected override void OnStarted()
    {
        AudioManager.GetInstance()?.PlayMainBg();
        // A language without an entry in EnterWords throws here. English gives enter_button_e and,
        // when lit, enter_button_e01; Chinese gives enter_button and enter_button_01.
        string name = EnterWords[MorvaneConfig.GetInstance().language].Name, lit = Lit(name);
        (enterBtn.HoverSprite, enterBtn.PressedSprite, enterBtn.DisabledSprite) = (lit, lit, name);
        enterBtn.NormalSprite = name;
    }

    /// <summary>What the start has found wrong with the saves. An obstacle wants an answer: nobody loses his deeds by a click beside it.</summary>
    private void TellFindings()
    {
        string title = Localization.Get("cm_tip"), leave = Localization.Get("cm_quit");
        string findings = string.Join('\n', SteamWork.Findings.Select(Localization.Get));
        if (SteamWork.Obstacle is not "" and var obstacle)
        {
            // Null means that there is no remedy: the first button then says quit, and there is no
            // second.
            string? goOn = obstacle switch
            {
                SteamWork.Damaged => Localization.Get("cm_continue"),
                SteamWork.Locked or SteamWork.NoRoom => Localization.Get("cm_try_again"),
                _ => null,
            };
            bool isLoss = obstacle == SteamWork.Damaged;
            CommonTooltip.Instance?.ShowHintTip(true, title, Localization.Get(obstacle), goOn ?? leave, goOn is null ? null : leave, this, isLoss);
        }
        else if (findings != "") CommonTooltip.Instance?.ShowHintTip(true, title, findings, Localization.Get("cm_confirm"));
        // Findings are told once, but Obstacle stays as it is, so OnEnterClick still meets it.
        SteamWork.Findings.Clear();
    }
}
