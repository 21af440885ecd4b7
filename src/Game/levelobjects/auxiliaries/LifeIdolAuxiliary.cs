/*
 * Heals for 40 souls, paid before Work runs: with 50 maximum hit points, the share is 10.
 */
namespace Gorvath;

public sealed class LifeIdolAuxiliary() : PaidAuxiliaryBase(soulCost: 40)
{
    private const float HpRate = 0.2f;

    protected override bool IsOfUse(Hero hero) => hero.CanHeal;

    protected override void Work(Hero hero) => hero.RestoreHp(Rates.ShareUp(hero.MaxHp, HpRate));
}
