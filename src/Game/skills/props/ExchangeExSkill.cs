namespace Gorvath;

/// <summary>A monster's life becomes its attack, and the other way round.</summary>
public sealed class ExchangeExSkill : TargetPropSkill
{
    protected override bool Suits(Monster monster) => IsMortal(monster);

    protected override bool StillSuits(Monster monster) => !monster.IsHasBuffState(ActorBuffState.eAllImmune);

    protected override bool Feels(Monster monster) => monster.Hp != monster.GetDamgeVal();

    protected override void Work(Monster monster) => SkillFxManager.ShowExChangeHpAndAtkFx(monster);
}
