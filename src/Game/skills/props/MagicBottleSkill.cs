namespace Gorvath;

/// <summary>Restores mana; large and small ones differ in their rows.</summary>
public sealed class MagicBottleSkill : HeroPropSkill
{
    protected override bool IsOfUse(Hero hero) => hero.CanGainMana;

    protected override void Work(Hero hero) => hero.RestoreMagic(Amount);
}
