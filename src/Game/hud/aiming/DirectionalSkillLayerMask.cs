using Gorvath.Engine;

namespace Gorvath;

/// <summary>A click on the dimmed board cancels the choice.</summary>
public sealed class DirectionalSkillLayerMask : Component, IPointerTarget
{
    public void OnPointerClick(int button)
    {
        PropUI.ClearSelectProp();
        SkillUI.ClearSelectSkill();
        if (button == Input.LeftButton) CommonTooltip.Instance?.TakeLateClick(); // after the right one the left one is meant
    }
}
