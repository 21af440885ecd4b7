namespace Gorvath;

/// <summary>Heals; large and small ones differ in their rows.</summary>
public sealed class BloodBottleSkill : HeroPropSkill
{
    protected override bool IsOfUse(Hero hero) => hero.CanHeal;

    protected override void Work(Hero hero) => hero.RestoreHp(Amount);
}
