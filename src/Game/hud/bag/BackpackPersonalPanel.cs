namespace Gorvath;

/// <summary>Takes the gamepad while the bag lies beside what the hero wears.</summary>
public sealed class BackpackPersonalPanel : JoyStickComponent, IJoyStickPanel
{
    public static void CloseByPad()
    {
        if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.B) > 0) BackpackInit.Close(true);
    }

    public void ProcessJoyStickInput() => CloseByPad();

    protected override JoyStickPanelPriority Band => JoyStickPanelPriority.eBackpack;
}
