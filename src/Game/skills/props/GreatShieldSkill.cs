namespace Gorvath;

/// <summary>No blow gets through for some rounds.</summary>
public sealed class GreatShieldSkill : GuardPropSkill<BlockAllSkill>
{
    protected override void Work(Hero hero)
    {
        base.Work(hero);
        SkillFxManager.ShowShieldFx();
    }
}
