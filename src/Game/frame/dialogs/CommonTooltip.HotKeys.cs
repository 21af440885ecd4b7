using Gorvath.Engine;

namespace Gorvath;

public sealed partial class CommonTooltip
{
    /// <summary>The keyboard, once a frame while the player holds the mouse. What is typed into a field is no command.</summary>
    public void ProcessHotKey()
    {
        bool isExitOpen = QVXPanel.GetPanel<CommonTooltipExitGamePanel>(exitGamePanel)?.Owner.IsActive ?? false;
        if (loading.isShowingLoading || TextField.Focused != null || isExitOpen) return;
        if (Input.KeyDown(Engine.Key.Escape)) OnEscapeKey();
        if (Input.KeyDown(Engine.Key.B)) CommonTooltipPanelBase.currentPanel?.OnEscapeClick();
    }

    private static void OnEscapeKey()
    {
        if (CommonTooltipPanelBase.currentPanel is { } dialog) dialog.OnEscapeClick();
        else QuitAppReceiver.GetInstance()?.RequestQuit();
    }
}
