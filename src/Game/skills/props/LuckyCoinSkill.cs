namespace Gorvath;

/// <summary>Tosses a coin: the hero is whole, or dies.</summary>
public sealed class LuckyCoinSkill : HeroPropSkill
{
    protected override bool IsOfUse(Hero hero) => !hero.IsFullHp();

    protected override void Work(Hero hero) => SkillFxManager.ShowLuckyCoinRotate();
}
