using Gorvath.Engine;
using Keys = Gorvath.Engine.Key;

namespace Gorvath;

public sealed partial class CommonTooltip
{
    private static readonly Keys[] PropKeys = [Keys.D1, Keys.D2, Keys.D3], SkillKeys = [Keys.Q, Keys.W, Keys.E];

    /// <summary>The player is asked whether to leave the game.</summary>
    public static bool IsExitOpen => QVXPanel.GetPanel<CommonTooltipExitGamePanel>(exitGamePanel)?.Owner.IsActive ?? false;

    /// <summary>The keyboard, once a frame while the player holds the mouse. What is typed into a field is no command.</summary>
    public void ProcessHotKey()
    {
        if (loading.isShowingLoading || TextField.Focused != null) return;
        if (IsExitOpen)
        {
            if (Input.KeyDown(Keys.Escape)) QVXPanel.GetPanel<CommonTooltipExitGamePanel>(exitGamePanel)?.OnCloseClick();
            return;
        }
        if (Input.KeyDown(Keys.Escape) && !CloseTop() && !StopAiming()) QuitAppReceiver.GetInstance()?.RequestQuit();
        if (EventDialogueUI.IsTalking) return; // the other keys are answers
        if (Input.KeyDown(Keys.B) && !CloseTop() && Hero.GetCurHero() is { bagBtn.IsUsable: true }) BackpackInit.Show(BackpackType.eBackpack);
        if (Hero.GetCurHero() is not { } hero) return;
        if (Input.KeyDown(Keys.Tab) && hero.switchWeaponBtn.IsUsable) hero.OnSwitchBtnClick();
        if (Input.KeyDown(Keys.Return)) ToggleHeroStatus();
        if (IsAlertViewOpen() || BackpackInit.isOpen) return;
        for (int slot = 0; slot < PropKeys.Length; slot++)
        {
            if (Input.KeyDown(PropKeys[slot])) PropUIManager.GetUseablePropAtIndex(slot)?.OnLeftClick();
        }
        for (int slot = 0; slot < SkillKeys.Length; slot++)
        {
            if (Input.KeyDown(SkillKeys[slot])) SkillUI.GetUseableSkillAtIndex(slot)?.OnLeftClick();
        }
    }

    /// <summary>The open dialog, or else the backpack, or a window of the scene; false when there is none.</summary>
    private static bool CloseTop()
    {
        if (CommonTooltipPanelBase.currentPanel is { } dialog) dialog.OnEscapeClick();
        else if (BackpackInit.isOpen) BackpackInit.CloseIfOpen();
        else if (SceneWindow.Top is { } window) window.Close();
        else return false;
        return true;
    }

    private static bool StopAiming()
    {
        if (GameData.GetDirectionalSkillLayer() is not { } choice || !choice.IsSkillLayerActiving()) return false;
        GameData.ClearDirectionLayer();
        return true;
    }

    /// <summary>Opens the sheet and closes it; other dialogs stay.</summary>
    private void ToggleHeroStatus()
    {
        if (CommonTooltipPanelBase.currentPanel is not { } dialog) ShowHeroStatus(true);
        else if (dialog.PrefabPath == heroStatusPanel) dialog.OnEscapeClick();
    }
}
