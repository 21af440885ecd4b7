/*
 * Builds and runs the settings window. Build creates the controls, hands them to one panel and
 * wires their events; Begin fills them from the stored settings at each opening. The volumes take
 * effect while a slider moves and are put back by cancelling, whereas a language is only picked
 * here and changes after a question is answered. Questions go through Ask, which notes their
 * subject in mHintCallBackIndex; the window then closes, and OnHintButtonClick later acts on that
 * note. Set showButtons before Begin, which lays out the window by it.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The settings: volumes, language, gift codes; in a run also the ways out of it.</summary>
public class CommonTooltipSetting : CommonTooltipPanelBase, IHintTarget, IJoyStickPanel
{
    /// <summary>
    /// Both heights share the same upper part: the run's buttons add 75 units below it, and
    /// ShowWithButtons chooses between the two.
    /// </summary>
    private const float Width = 270, Height = 150, HeightWithButtons = 225;
    private const int MostStones = 5;

    public required Sprite bgSprite;
    public required Slider musicVolume, soundVolume;
    public required Label languageLabel;
    public required TextField redeemKeyInputLabel;
    public required SceneObject runPart;
    public required UIButton languageLeftBtn, languageRightBtn, restartBtn, quitBtn, confirmBtn;

    /// <summary>The ways out of the run, for the gamepad.</summary>
    public required JoyStickButtonCollection waysOut;

    /// <summary>Of the running game.</summary>
    public required Sprite modeSprite;
    /// <summary>
    /// Index 0 is the rightmost: Build places each further stone 15 units more to the left.
    /// </summary>
    public required Sprite[] runeWordSprites;

    /// <summary>Offers to restart and to leave the run.</summary>
    public bool showButtons = true;

    /// <summary>
    /// Runs parallel to the list of names below: LanguageIndex uses one index for both, so entry i
    /// of GameMacro.displayLanguage must name the i-th enum value. Enum.GetValues sorts by value,
    /// not by the order of declaration.
    /// </summary>
    private readonly List<LanguageType> availableLanguageList = [.. Enum.GetValues<LanguageType>()];
    private readonly List<string> availableLanguageStringList = [.. GameMacro.displayLanguage];

    /// <summary>
    /// Only picked, not yet applied. It has to outlast the closing of the window, since
    /// OnHintButtonClick reads it when the answer comes.
    /// </summary>
    private int mLanguageIndex;

    /// <summary>What the open question is about.</summary>
    private Question mHintCallBackIndex;

    /// <summary>
    /// Taken in Begin, so that cancelling can undo what the sliders have already stored.
    /// </summary>
    private float beginMusicVolume, beginSoundVolume;

    private enum Question
    {
        Town,
        Restart,
        Language,
    }

    /// <summary>A run that has begun, or for which something was chosen.</summary>
    private static bool HasMuchToLose => IsOnFloor || GameData.IsPrepared;

    /// <summary>It will be dealt again.</summary>
    private static bool IsOnFloor => GameData.GetCurrentLevel() > 0 && !GameOverUI.IsRunOver;

    /// <summary>
    /// Read anew at each use, so the mark and its tip follow the preference; without an entry it
    /// counts as normal.
    /// </summary>
    private static SceneMode Difficulty => (SceneMode)Preferences.GetInt("SceneMode", (int)SceneMode.eNormal);

    /// <summary>There is nothing before the first and after the last one.</summary>
    public int LanguageIndex
    {
        get => mLanguageIndex;
        set
        {
            // An index out of range changes nothing, so the arrows may step without checking. With
            // three languages, 3 and -1 are both refused and the label stays.
            if (value < 0 || value >= availableLanguageList.Count) return;
            mLanguageIndex = value;
            languageLabel.Text = availableLanguageStringList[value];
            (languageLeftBtn.IsUsable, languageRightBtn.IsUsable) = (value > 0, value < availableLanguageList.Count - 1);
        }
    }

    public static SceneObject Build()
    {
        // Positions count from the middle of the window: left is the padding inside the left edge,
        // right its mirror image, and middle lies half a slider's width (70) inward from right.
        const float left = UI.Padding - Width / 2, right = -left, sliderWidth = 140, middle = right - sliderWidth / 2, top = Height / 2;
        const float music = 29, sound = 10.5f, language = -8, gift = -26.5f, control = 15;
        var window = UI.Window("setting", Width, Height, "cm_setting");
        var runPart = window.AddNode("run");
        runPart.AddLine(0, -76, Width - 2 * UI.Padding);
        runPart.AddText("cm_this_run", TextKind.Heading, left, -91, TextAlign.Left);
        var restart = runPart.AddButton("cm_restart", -61.5f, -116, width: 117);
        var quit = runPart.AddButton("cm_main_menu", 61.5f, -116, width: 117);
        var panel = new CommonTooltipSetting
        {
            bgSprite = window.Need<Sprite>(),
            musicVolume = window.AddSlider(middle, music, sliderWidth),
            soundVolume = window.AddSlider(middle, sound, sliderWidth),
            languageLabel = window.AddText("", TextKind.Value, middle, language),
            redeemKeyInputLabel = window.AddField(middle - 24, gift, sliderWidth - 48),
            runPart = runPart,
            languageLeftBtn = window.AddIconButton("button_left", right - sliderWidth + control / 2, language, size: control),
            languageRightBtn = window.AddIconButton("button_right", right - control / 2, language, size: control),
            restartBtn = restart,
            quitBtn = quit,
            confirmBtn = window.AddPlate("cm_confirm", -61.5f, -53, width: 117),
            waysOut = runPart.Add(new JoyStickButtonCollection { IsFramed = true, objects = [quit.Owner, restart.Owner] }),
            modeSprite = window.AddSprite("level_mark_1", right - 10, top - 19, 20, 20),
            runeWordSprites = [.. Enumerable.Range(0, MostStones).Select(i => window.AddSprite("", right - 32 - 15 * i, top - 19, 15, 15))],
        };
        // The sprites start without a picture; ShowRun has them filled at each opening.
        foreach (var stone in panel.runeWordSprites)
        {
            stone.Owner.Add<HitBox>();
            stone.Owner.Add(new HoverTip { Text = FloorProgress.TellRuneWord });
        }
        window.Add(panel);
        panel.modeSprite.Owner.Add<HitBox>();
        // The text is a function, not a string, so difficulty and language are looked up when the
        // tip is asked for and not when the window is built.
        panel.modeSprite.Owner.Add(new HoverTip
        {
            Text = static () => HoverTip.Compose(Localization.Get(GameOverUI.NameOf(Difficulty)), Localization.Get(GameOverUI.NameOf(Difficulty) + "_detail")),
        });
        // The handlers are methods of the panel, and the panel needs its controls first, so they
        // can only be joined once both exist.
        panel.musicVolume.Changed = panel.OnMusicVolumeChange;
        panel.soundVolume.Changed = panel.OnSoundVolumeChange;
        panel.languageLeftBtn.Clicked = panel.OnLanguageLeftClick;
        panel.languageRightBtn.Clicked = panel.OnLanguageRightClick;
        panel.restartBtn.Clicked = panel.OnRestartBtnClick;
        panel.quitBtn.Clicked = panel.OnQuitBtnClick;
        panel.confirmBtn.Clicked = panel.OnConfirmClick;
        window.AddText("cm_music", TextKind.Name, left, music, TextAlign.Left);
        window.AddText("cm_sound", TextKind.Name, left, sound, TextAlign.Left);
        window.AddText("cm_language", TextKind.Name, left, language, TextAlign.Left);
        window.AddText("cm_gift_code", TextKind.Name, left, gift, TextAlign.Left);
        window.AddButton("cm_redeem", right - 22, gift, panel.OnRedeemKeyBtnClick, 44, control);
        window.AddButton("cm_cancel", 61.5f, -53, panel.OnCloseBtnClick, 117).Sound = static audio => audio.PlayCancelSound();
        return window;
    }

    public override void Begin()
    {
        base.Begin();
        // From here to OnHandChange the layout follows showButtons; a later change of that field
        // shows only after these steps run again.
        ShowWithButtons();
        ShowRun();
        waysOut.Reset();
        OnHandChange();
        // IndexOf gives -1 for a language that is not listed. Math.Max turns it into 0, because
        // the setter would refuse -1 and leave the old label standing.
        LanguageIndex = Math.Max(availableLanguageList.IndexOf(MorvaneConfig.GetInstance().language), 0);
        (beginMusicVolume, beginSoundVolume) = (GameData.GetMusicVolume(false), GameData.GetSoundEffectVolume(false));
        (musicVolume.Value, soundVolume.Value) = (beginMusicVolume, beginSoundVolume);
    }

    /// <summary>
    /// A click beside the window does nothing, so changes are not dropped by accident.
    /// </summary>
    public override void OnBgMaskClick() { }

    public void OnMusicVolumeChange(float value)
    {
        if (value == GameData.GetMusicVolume(false)) return; // the window has just opened: silent layers stay so
        GameData.SetMusicVolume(value);
        if (!GameScenes.IsLoaded(GameData.GetMainLevelName())) AudioManager.GetInstance()?.ResetBgSoundToMax();
    }

    /// <summary>
    /// Stored at once, as the slider moves; confirming has nothing left to save.
    /// </summary>
    public void OnSoundVolumeChange(float value) => GameData.SetSoundEffectVolume(value);

    /// <summary>
    /// At the first language this asks for -1, which the setter ignores.
    /// </summary>
    public void OnLanguageLeftClick() => LanguageIndex--;

    public void OnLanguageRightClick() => LanguageIndex++;

    /// <summary>The volumes go back to where they were.</summary>
    public void OnCloseBtnClick()
    {
        (musicVolume.Value, soundVolume.Value) = (beginMusicVolume, beginSoundVolume);
        // The language needs no undoing: it was only picked, and Begin reads the configured one
        // again.
        UnShow();
    }

    /// <summary>
    /// The volumes are stored already, so only the language can still need a question. It is not
    /// changed here but in OnHintButtonClick, after a yes.
    /// </summary>
    public void OnConfirmClick()
    {
        if (availableLanguageList[mLanguageIndex] != MorvaneConfig.DefaultLanguageType)
        {
            // On a floor the question has its own wording, since changing the language there
            // affects the run.
            Ask(Question.Language, IsOnFloor ? "at_change_language_from_floor" : "at_confirm_change_language");
        }
        UnShow();
    }

    /// <summary>The run is given up for a new one.</summary>
    public void OnRestartBtnClick()
    {
        // The tutorial comes first in the chain: it is loaded again without a question, whatever
        // HasMuchToLose says.
        if (GameData.curSceneType == SceneType.eTutorial) CommonTooltip.Instance?.ShowLoading(GameData.GetGorvathTutorialLevelName());
        else if (HasMuchToLose) Ask(Question.Restart, "at_really_want_to_restart");
        else Hero.Restart(false, null);
        // Closes in all three cases, also after Ask: the question is shown by CommonTooltip and
        // keeps this panel only as the one to answer to.
        UnShow();
    }

    public void OnQuitBtnClick()
    {
        // With nothing to lose it leaves at once, by the same call that a yes to the question
        // makes.
        if (HasMuchToLose) Ask(Question.Town, IsOnFloor ? "at_back_main_from_floor" : "at_really_want_to_back_main");
        else Hero.ForceQuit(gotoMain: true, isSaveGame: true);
        UnShow();
    }

    /// <summary>The answer comes later, as a toast.</summary>
    public void OnRedeemKeyBtnClick()
    {
        // An empty field sends nothing. The window stays open either way.
        if (redeemKeyInputLabel.Text != "") NetWork.GetInstance()?.PostRedeemData(redeemKeyInputLabel.Text, $"{GameData.talvoId}");
    }

    /// <summary>The answer to the question: 0 is yes.</summary>
    public void OnHintButtonClick(int index)
    {
        // Any answer but 0 leaves run and language as they are. Below, whatever is neither Town
        // nor Restart counts as Language, so a new Question needs its own branch.
        if (index != 0) return;
        if (mHintCallBackIndex == Question.Town) Hero.ForceQuit(gotoMain: true, isSaveGame: true);
        else if (mHintCallBackIndex == Question.Restart) Hero.Restart(false, null);
        else GameData.ChangeLanguage(availableLanguageList[mLanguageIndex]);
    }

    /// <summary>The gamepad chooses among the ways out, where there are any: nothing else looks chosen then.</summary>
    public void OnHandChange() => confirmBtn.ShowAsPlate(!showButtons || GameData.GetUIControlType() == UIControlType.eMouse);

    /// <summary>
    /// True means that the input is used up.
    /// </summary>
    public override bool DoCommonTooltipStickInput()
    {
        if (GameControl.GetInstance() is not { } pad) return false;
        // Start does what escape does. Back leaves the run only if the buttons are shown; without
        // them it falls through to the last branch, where waysOut is skipped too and the base
        // class decides.
        if (pad.GetButtonDown(JoyStickControl.Start) > 0) OnEscapeClick();
        else if (pad.GetButtonDown(JoyStickControl.Back) > 0 && showButtons) OnQuitBtnClick();
        else return showButtons && waysOut.ProcessRow() || base.DoCommonTooltipStickInput();
        return true;
    }

    private void Ask(Question about, string text)
    {
        // OnHintButtonClick gets only the number of the button, so the subject must be noted
        // before the question is shown.
        mHintCallBackIndex = about;
        string answer = about switch { Question.Town => "cm_main_menu", Question.Restart => "cm_restart", _ => "cm_confirm" };
        // A restart is asked in plain words; for the other two AskToLeave may return a longer
        // text.
        string plain = Localization.Get(text), question = about == Question.Restart ? plain : CommonTooltipExitGamePanel.AskToLeave(text);
        // A restart always counts as a loss, the others only if AskToLeave changed the text. If it
        // returns the plain text for Town, isLoss is false.
        bool isLoss = about == Question.Restart || question != plain; // what it adds does not wait
        CommonTooltip.Instance?.Ask(question, this, isLoss, answer);
    }

    /// <summary>The window grows downward for the ways out, and stays in the middle.</summary>
    private void ShowWithButtons()
    {
        bgSprite.Height = showButtons ? HeightWithButtons : Height;
        // Keeps 75 units above the pivot at either height, so the upper controls hold their
        // places. With buttons it is 1 - 75 / 225 = 0.667, without them 0.5. The hit box needs the
        // same pivot, or clicks would not match the picture.
        bgSprite.Pivot = Owner.Need<HitBox>().Pivot = new Vector2(0.5f, 1 - Height / 2 / bgSprite.Height);
        // Raises the window by half of what was added: 37.5 with buttons, so it reaches from 112.5
        // to -112.5; 0 without.
        Owner.Position = new Vector2(0, (bgSprite.Height - Height) / 2);
        runPart.SetActive(showButtons);
    }

    private void ShowRun()
    {
        bool isInRun = GameScenes.IsLoaded(GameData.GetGorvathLevelName());
        // The mark needs both the run's level and normal mode; its sprite is set even while it is
        // hidden.
        modeSprite.Owner.SetActive(isInRun && GameData.gameMode == GameMode.eNormal);
        modeSprite.SpriteName = GameOverUI.MarkOf(Difficulty);
        // Outside the run's level eUnknow is passed, so that a value still held in selectedConquer
        // is not shown there.
        GameOverUI.ShowStones(isInRun ? GameData.selectedConquer : ConquerType.eUnknow, runeWordSprites);
    }
}
