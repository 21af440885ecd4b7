using Gorvath.Engine;

namespace Gorvath;

/// <summary>Asks whether to leave the game. It stands outside the queue, above whatever is open.</summary>
public sealed class CommonTooltipExitGamePanel : QVXPanel, IJoyStickPanel
{
    /// <summary>Gets the answer.</summary>
    public QuitAppReceiver? target;

    public static SceneObject Build()
    {
        var root = new SceneObject("exit_game");
        root.Add(new Panel { Depth = 1 });
        var panel = root.Add<CommonTooltipExitGamePanel>();
        root.AddMask(0.6f);
        var window = UI.Window("window", 270, 118);
        window.SetParent(root);
        window.AddText("cm_exit_title", TextKind.Title, 0, 39);
        window.AddFrame("frame_line", 0, 26, 210, 4);
        window.AddText("at_exit_game", TextKind.Story, 0, 6);
        window.AddPlate("cm_quit", -60, -35, panel.OnConfirmClick, 108);
        window.AddButton("cm_stay", 60, -35, panel.OnCloseClick, 108);
        return root;
    }

    public void Show() => Owner.SetActive(true);

    public void UnShow() => Owner.SetActive(false);

    public void OnConfirmClick() => Answer(0);

    public void OnCloseClick() => Answer(1);

    public void ProcessJoyStickInput()
    {
        if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.A) > 0) OnConfirmClick();
        else if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.B) > 0) OnCloseClick();
    }

    protected override void OnEnabled() => GameControl.GetInstance()?.RegistPanel(this, JoyStickPanelPriority.eEvent);

    protected override void OnDisabled() => GameControl.GetInstance()?.UnRegistPanel(this);

    private void Answer(int index)
    {
        target?.OnExitGame(index);
        UnShow();
    }
}
