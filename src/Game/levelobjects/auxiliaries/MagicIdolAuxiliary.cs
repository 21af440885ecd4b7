/*
 * Sells 2 mana for 20 souls; PaidAuxiliaryBase takes the payment before Work runs.
 */
namespace Gorvath;

public sealed class MagicIdolAuxiliary() : PaidAuxiliaryBase(soulCost: 20)
{
    private const int Mana = 2;

    protected override bool IsOfUse(Hero hero) => hero.CanGainMana;

    protected override void Work(Hero hero) => hero.RestoreMagic(Mana);
}
