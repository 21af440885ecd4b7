namespace Gorvath;

/// <summary>Mana becomes life.</summary>
public sealed class Mp2HpSkill : HeroPropSkill
{
    private const int ForEach = 10;

    /// <summary>The mana that the use itself brings, too: it heals him who has no other.</summary>
    protected override bool TakesMore => owner is not Hero { Mp: 0, CanHeal: true };

    protected override bool IsOfUse(Hero hero) => hero.CanHeal && hero.Mp > 0;

    protected override void Work(Hero hero)
    {
        int mana = hero.Mp;
        hero.LoseMagic(mana);
        hero.RestoreHp(ForEach * mana);
        SkillFxManager.ShowItemMagicWorm();
    }
}
