using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The settings: volumes and language.</summary>
public class CommonTooltipSetting : CommonTooltipPanelBase
{
    private const float Width = 270, Height = 150, HeightWithButtons = 225;

    public required Sprite bgSprite;
    public required Slider musicVolume, soundVolume;
    public required Label languageLabel;

    /// <summary>Offers to restart and to leave the run.</summary>
    public bool showButtons = true;

    private readonly List<LanguageType> availableLanguageList = [.. Enum.GetValues<LanguageType>()];
    private readonly List<string> availableLanguageStringList = [.. GameMacro.displayLanguage];

    private int mLanguageIndex;

    /// <summary>What the open question is about: 1 the language.</summary>
    private int mHintCallBackIndex;

    private float beginMusicVolume, beginSoundVolume;

    /// <summary>There is nothing before the first and after the last one.</summary>
    public int LanguageIndex
    {
        get => mLanguageIndex;
        set
        {
            if (value < 0 || value >= availableLanguageList.Count) return;
            mLanguageIndex = value;
            languageLabel.Text = availableLanguageStringList[value];
        }
    }

    public static SceneObject Build()
    {
        const float left = UI.Padding - Width / 2, right = -left, sliderWidth = 140, middle = right - sliderWidth / 2;
        var window = UI.Window("setting", Width, Height, "cm_setting");
        var panel = new CommonTooltipSetting
        {
            bgSprite = window.Need<Sprite>(),
            musicVolume = window.AddSlider(middle, 24, sliderWidth),
            soundVolume = window.AddSlider(middle, 3, sliderWidth),
            languageLabel = window.AddText("", TextKind.Value, middle, -19),
        };
        window.Add(panel);
        panel.musicVolume.Changed = panel.OnMusicVolumeChange;
        panel.soundVolume.Changed = panel.OnSoundVolumeChange;
        window.AddText("cm_music", TextKind.Name, left, 24, TextAlign.Left);
        window.AddText("cm_sound", TextKind.Name, left, 3, TextAlign.Left);
        window.AddText("cm_language", TextKind.Name, left, -19, TextAlign.Left);
        window.AddIconButton("button_left", right - sliderWidth + 8.5f, -19, panel.OnLanguageLeftClick, 17);
        window.AddIconButton("button_right", right - 8.5f, -19, panel.OnLanguageRightClick, 17);
        window.AddPlate("cm_confirm", -61.5f, -50, panel.OnConfirmClick, 117);
        window.AddButton("cm_cancel", 61.5f, -50, panel.OnCloseBtnClick, 117);
        return window;
    }

    public override void Begin()
    {
        base.Begin();
        bgSprite.Height = showButtons ? HeightWithButtons : Height;
        LanguageIndex = Math.Max(availableLanguageList.IndexOf(MorvaneConfig.GetInstance().language), 0);
        (beginMusicVolume, beginSoundVolume) = (GameData.GetMusicVolume(false), GameData.GetSoundEffectVolume(false));
        (musicVolume.Value, soundVolume.Value) = (beginMusicVolume, beginSoundVolume);
    }

    public override void OnBgMaskClick() { }

    public void OnMusicVolumeChange(float value)
    {
        GameData.SetMusicVolume(value);
        if (!GameScenes.IsLoaded(GameData.GetMainLevelName())) AudioManager.GetInstance()?.ResetBgSoundToMax();
    }

    public void OnSoundVolumeChange(float value) => GameData.SetSoundEffectVolume(value);

    public void OnLanguageLeftClick() => LanguageIndex--;

    public void OnLanguageRightClick() => LanguageIndex++;

    /// <summary>The volumes go back to where they were.</summary>
    public void OnCloseBtnClick()
    {
        (musicVolume.Value, soundVolume.Value) = (beginMusicVolume, beginSoundVolume);
        UnShow();
    }

    public void OnConfirmClick()
    {
        if (availableLanguageList[mLanguageIndex] != MorvaneConfig.DefaultLanguageType)
        {
            mHintCallBackIndex = 1;
            CommonTooltip.Instance?.ShowHintTip(
                true, Localization.Get("cm_tip"), Localization.Get("at_confirm_change_language"), Localization.Get("cm_confirm"), Localization.Get("cm_cancel"), this);
        }
        UnShow();
    }

    /// <summary>The answer to the question: 0 is yes.</summary>
    public void OnHintButtonClick(int index)
    {
        if (index == 0 && mHintCallBackIndex == 1) GameData.ChangeLanguage(availableLanguageList[mLanguageIndex]);
    }

    public override bool DoCommonTooltipStickInput()
    {
        if (base.DoCommonTooltipStickInput()) return true;
        if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.Start) is not > 0) return false;
        OnEscapeClick();
        return true;
    }
}
