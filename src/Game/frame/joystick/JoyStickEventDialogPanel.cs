namespace Gorvath;

/// <summary>Lets the gamepad choose an answer in a dialogue.</summary>
public sealed class JoyStickEventDialogPanel : JoyStickComponent, IJoyStickPanel
{
    public required JoyStickButtonCollection buttonCollection;

    /// <summary>Hurries the words while there is no button yet.</summary>
    public required Action GoOn { get; init; }

    public void ProcessJoyStickInput()
    {
        if (GameControl.GetInstance() is not { } control) return;
        if (CommonTooltipPanelBase.currentPanel is { } above) // it lies on the hall, whatever the bands say
        {
            above.ProcessJoyStickInput();
            return;
        }
        float way = control.GetButtonDown(JoyStickControl.LeftStickY);
        if (way != 0) buttonCollection.SelectNext(after: way < 0);
        if (control.GetButtonDown(JoyStickControl.A) == 0) return;
        if (buttonCollection.Current is { } chosen && chosen.JoyStickIsActive()) chosen.JoyStickClick();
        else GoOn();
    }

    protected override JoyStickPanelPriority Band => JoyStickPanelPriority.eEvent;
}
