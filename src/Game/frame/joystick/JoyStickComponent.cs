using Gorvath.Engine;

namespace Gorvath;

/// <summary>Takes the gamepad's input while its object is shown, when it is an <see cref="IJoyStickPanel"/>.</summary>
public abstract class JoyStickComponent : Component
{
    /// <summary>What it lies on top of.</summary>
    protected virtual JoyStickPanelPriority Band => JoyStickPanelPriority.eScene;

    protected override void OnEnabled()
    {
        if (this is IJoyStickPanel panel) GameControl.GetInstance()?.RegistPanel(panel, Band);
    }

    protected override void OnDisabled()
    {
        if (this is IJoyStickPanel panel) GameControl.GetInstance()?.UnRegistPanel(panel);
    }
}
