/*
 * Opens and closes the bag and the settings, by hotkey or by button, and passes the weapon switch
 * on to the hero. The hotkeys first go through CheckUIState, which uses uiState to close the other
 * window with a forced call of its handler. The buttons skip that step. The static handlers reach
 * the settings button through instance, which is set at the start.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The buttons for bag, menu and weapons. Only one window is open at a time.</summary>
public sealed class HeadUI : CommonClickButton<HeadUI>
{
    public static HeadUI? instance;

    /// <summary>The window that was opened here.</summary>
    public static HotKeyUI uiState;

    public static void BagHotKey(bool isForceClose)
    {
        if (isForceClose)
        {
            BackpackInit.CloseIfOpen();
            return;
        }
        CheckUIState(HotKeyUI.eBag);
        ToggleBag();
    }

    public static void MenuHotKey(bool isForceClose)
    {
        if (isForceClose)
        {
            CommonTooltip.Instance?.ShowSetting(false, withButtons: true);
            return;
        }
        CheckUIState(HotKeyUI.eMenu);
        // With the bag open, CheckUIState has been asked to close it by now; if it is still open,
        // or an alert is, the settings stay shut.
        if (!(CommonTooltip.Instance?.IsAlertViewOpen() ?? false) && !BackpackInit.isOpen) instance.OrNone()?.OnPauseButtonClick();
    }

    /// <summary>Closes the other window before this one opens.</summary>
    public static void CheckUIState(HotKeyUI state)
    {
        // The window's own key leaves it as it is, so that ToggleBag can close an open bag itself.
        if (uiState == state) return;
        if (uiState == HotKeyUI.eBag) BagHotKey(true);
        else if (uiState == HotKeyUI.eMenu) MenuHotKey(true);
    }

    /// <summary>The bag has closed.</summary>
    public static void ResetUIState() => uiState = HotKeyUI.eUnknow;

    public void OnBagButtonClick() => ToggleBag();

    public void OnPauseButtonClick()
    {
        CommonTooltip.Instance?.ShowSetting(true, withButtons: true);
        uiState = HotKeyUI.eMenu;
    }

    public void OnSwitchButtonClick()
    {
        if (!BackpackInit.isOpen) Hero.GetCurHero()?.OnSwitchBtnClick();
    }

    protected override void OnStarted() => instance = this;

    private static void ToggleBag()
    {
        if (BackpackInit.isOpen)
        {
            BackpackInit.CloseIfOpen();
            return;
        }
        BackpackInit.Show(BackpackType.eBackpack);
        uiState = HotKeyUI.eBag;
    }
}
