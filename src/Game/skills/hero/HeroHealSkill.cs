/*
 * Heals by a tenth of MaxHp plus twice the stamina.
 */
namespace Gorvath;

/// <summary>Heals by his life and his stamina.</summary>
public sealed class HeroHealSkill : HeroSelfSkill
{
    private const float LifeShare = 0.1f;

    protected override bool IsOfUse(Hero hero) => hero.CanHeal;

    protected override void Apply()
    {
        // 80 MaxHp and 5 stamina give 18 before rounding.
        target.RestoreHp(Rates.Up(target.MaxHp * LifeShare + target.finalAttr.stamina * 2));
        SkillFxManager.ShowReliveFx();
    }
}
