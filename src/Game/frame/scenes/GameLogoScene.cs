/*
 * Builds the title screen and leads from it into the main level. Build wires the button to
 * OnEnterClick, which asks the curtain for the main scene and hands it LoadData to start the
 * loader. A gamepad reaches the same click through ProcessJoyStickInput, for which the scene is
 * registered only while it is enabled.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The title. Its button closes the doors, and the game's data is read behind them.</summary>
public sealed class GameLogoScene : Component, IJoyStickPanel
{
    private static readonly OnChangeSceneBefore LoadData = static () => AsyncLoader.StartLoad(isChangeLanguage: false);

    public required UIButton enterBtn;

    public static void Build()
    {
        var root = new SceneObject("game_logo_scene");
        root.AddSprite("town");
        root.AddSprite("game_title", 0, 150);
        var button = root.AddSprite("enter_button", 0, -110).MakeButton();
        var scene = root.Add(new GameLogoScene { enterBtn = button });
        button.Clicked = scene.OnEnterClick;
    }

    public void OnEnterClick() => CommonTooltip.Instance?.ShowLoading(GameData.GetMainLevelName(), true, true, LoadData);

    public void ProcessJoyStickInput()
    {
        // Without a GameControl the comparison with null is false and nothing happens. Start goes
        // before A when both are pressed.
        if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.Start) > 0) CommonTooltip.Instance?.ShowSetting(true);
        else if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.A) > 0) enterBtn.JoyStickClick();
    }

    protected override void OnCreated() => CommonTooltip.Instance?.ClearAll();

    protected override void OnStarted()
    {
        AudioManager.GetInstance()?.PlayMainBg();
        // Chosen once at the start: the pictures do not follow a later change of language by
        // themselves.
        string name = GameData.isChinese ? "enter_button" : "enter_button_e", lit = GameData.isChinese ? "enter_button_01" : "enter_button_e01";
        (enterBtn.HoverSprite, enterBtn.PressedSprite, enterBtn.DisabledSprite) = (lit, lit, name);
        enterBtn.NormalSprite = name;
    }

    protected override void OnEnabled() => GameControl.GetInstance()?.RegistPanel(this, JoyStickPanelPriority.eScene);

    protected override void OnDisabled() => GameControl.GetInstance()?.UnRegistPanel(this);
}
