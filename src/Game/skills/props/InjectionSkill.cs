namespace Gorvath;

/// <summary>Restores a little life and a little mana.</summary>
public sealed class InjectionSkill : HeroPropSkill
{
    protected override bool IsOfUse(Hero hero) => hero.CanHeal || hero.CanGainMana;

    protected override void Work(Hero hero)
    {
        hero.RestoreHp(10);
        hero.RestoreMagic(1);
    }
}
