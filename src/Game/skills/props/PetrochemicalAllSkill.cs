namespace Gorvath;

/// <summary>Turns all monsters in sight that carry no key to stone.</summary>
public sealed class PetrochemicalAllSkill : SightPropSkill
{
    public PetrochemicalAllSkill() => bossRefusal = "";

    protected override bool Suits(Monster monster) => base.Suits(monster) && !monster.isHasKey && !monster.IsHasBuffState(ActorBuffState.eAllImmune);

    protected override void Work(Monster monster) => PetrochemicalSkill.Petrify(monster);
}
