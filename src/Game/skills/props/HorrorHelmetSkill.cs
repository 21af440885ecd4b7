namespace Gorvath;

/// <summary>Lightning takes half of everybody's life.</summary>
public sealed class HorrorHelmetSkill : SightPropSkill
{
    protected override void Work(Monster monster) => SkillFxManager.ShowHelmetFx(monster);
}
