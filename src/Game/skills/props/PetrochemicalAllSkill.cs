namespace Gorvath;

/// <summary>Makes stones of everybody who carries no key.</summary>
public sealed class PetrochemicalAllSkill : SightPropSkill
{
    public PetrochemicalAllSkill() => bossRefusal = "";

    protected override bool Suits(Monster monster) => base.Suits(monster) && !monster.isHasKey && !monster.IsHasBuffState(ActorBuffState.eAllImmune);

    protected override void Work(Monster monster) => PetrochemicalSkill.Petrify(monster);
}
