/*
 * Spends all the hero's mana and asks for ten life for each point, so 7 mana give 70.
 */
namespace Gorvath;

/// <summary>Mana becomes life.</summary>
public sealed class Mp2HpSkill : HeroPropSkill
{
    private const int ForEach = 10;

    /// <summary>
    /// Without mana it can still help, because the use itself may restore some before Work runs.
    /// </summary>
    protected override bool IsOfUse(Hero hero) => hero.CanHeal && (hero.Mp > 0 || BringsMana(hero));

    protected override void Work(Hero hero)
    {
        int mana = hero.Mp;
        hero.LoseMagic(mana);
        hero.RestoreHp(ForEach * mana);
        SkillFxManager.ShowItemMagicWorm();
    }
}
