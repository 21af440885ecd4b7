namespace Gorvath;

/// <summary>The passive skill's place on the bar: none works yet.</summary>
public sealed class PassiveSkillUI : SkillUIBase
{
    public static void CheckPassiveSkill() { }
}
