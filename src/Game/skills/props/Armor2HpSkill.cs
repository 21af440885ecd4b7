/*
 * Moves all of the hero's armor into hit points, one for one.
 */
namespace Gorvath;

/// <summary>Armor becomes life.</summary>
public sealed class Armor2HpSkill : HeroPropSkill
{
    protected override bool IsOfUse(Hero hero) => hero.CanHeal && hero.curArmor > 0;

    protected override void Work(Hero hero)
    {
        // Kept before LoseArmor, because RestoreHp needs the old amount.
        int armor = hero.curArmor;
        if (armor <= 0) return;
        hero.LoseArmor(armor);
        hero.RestoreHp(armor);
    }
}
