namespace Gorvath;

/// <summary>Base of the shops that stand beside the bag.</summary>
public abstract class BackpackSidePanel : QVXPanel, IJoyStickPanel
{
    /// <summary>Runs each time the shop opens, and shows it.</summary>
    public abstract void Init();

    public virtual void ProcessJoyStickInput() => BackpackPersonalPanel.CloseByPad();

    protected static void Refuse(string reason = "")
    {
        if (reason != "") CommonTooltip.Instance?.ShowToast(Localization.Get(reason), 3, false);
        AudioManager.GetInstance()?.PlayWrong();
    }

    protected override JoyStickPanelPriority Band => JoyStickPanelPriority.eBackpack;
}
