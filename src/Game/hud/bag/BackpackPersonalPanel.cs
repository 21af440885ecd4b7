using Gorvath.Engine;

namespace Gorvath;

/// <summary>Takes the gamepad while the bag lies beside what the hero wears.</summary>
public sealed class BackpackPersonalPanel : Component, IJoyStickPanel
{
    public static void CloseByPad()
    {
        if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.B) > 0) BackpackInit.Close(true);
    }

    public void ProcessJoyStickInput() => CloseByPad();

    protected override void OnEnabled() => GameControl.GetInstance()?.RegistPanel(this, JoyStickPanelPriority.eBackpack);

    protected override void OnDisabled() => GameControl.GetInstance()?.UnRegistPanel(this);
}
