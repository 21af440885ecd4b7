namespace Gorvath;

/// <summary>One trap less on each floor.</summary>
public sealed class HeroTrapCleanSkill : HeroFloorSkillBase
{
    protected override void Work() => TrapCleanSkill.CleanTraps(1);
}
