/*
 * Holds one static switch, shared by all subclasses and on at first; the virtual methods do
 * nothing unless overridden.
 */
namespace Gorvath;

/// <summary>A button of the skill bar.</summary>
public class SkillUIBase
{
    public static bool isSkillEnable { get; private set; } = true;

    public static void SetSkillEnable(bool enable) => isSkillEnable = enable;

    public virtual void SetCount(int value, int maxRound) { }

    public virtual void OnLeftClick() { }
}
