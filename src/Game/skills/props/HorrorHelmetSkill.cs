namespace Gorvath;

/// <summary>Lightning takes half of the life of all monsters in sight.</summary>
public sealed class HorrorHelmetSkill : SightPropSkill
{
    protected override bool Feels(Monster monster) => Suits(monster) && monster.Feels(AttackMode.eMagicAttack);

    protected override void Work(Monster monster) => SkillFxManager.ShowHelmetFx(monster);
}
