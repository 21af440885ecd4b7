using Gorvath.Engine;

namespace Gorvath;

/// <summary>Base of the skill bar's buttons, which refuse clicks while the switch is off.</summary>
public abstract class UIBase : Component
{
    public static bool isEnable = true;
}
