namespace Gorvath;

/// <summary>Lightning takes half of the life of all monsters in sight.</summary>
public sealed class HorrorHelmetSkill : SightPropSkill
{
    protected override void Work(Monster monster) => SkillFxManager.ShowHelmetFx(monster);
}
