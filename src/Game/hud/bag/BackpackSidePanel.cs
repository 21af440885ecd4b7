namespace Gorvath;

/// <summary>Base of the shops that stand beside the bag.</summary>
public abstract class BackpackSidePanel : QVXPanel, IJoyStickPanel
{
    /// <summary>Runs each time the shop opens, and shows it.</summary>
    public abstract void Init();

    public virtual void ProcessJoyStickInput() => BackpackPersonalPanel.CloseByPad();

    protected override JoyStickPanelPriority Band => JoyStickPanelPriority.eBackpack;
}
