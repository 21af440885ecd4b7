namespace Gorvath;

/// <summary>Nothing kills the hero for some rounds.</summary>
public sealed class CrossSkill : GuardPropSkill<UndeadExSkill>
{
    protected override void Work(Hero hero)
    {
        base.Work(hero);
        SkillFxManager.ShowPropCrossFx();
    }
}
