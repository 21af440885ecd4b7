namespace Gorvath;

/// <summary>Every prop also heals.</summary>
public sealed class HeroResotreHpByUsePropSkill : HeroGiftSkillBase
{
    private const float Share = 0.05f;
    private const int Least = 5;

    public static bool isEnable;

    static HeroResotreHpByUsePropSkill() => GameData.onResetAllData += static () => isEnable = false;

    /// <summary>The more life is left, the more.</summary>
    public static int GetEffectVal() => Rates.ShareUp(Hero.GetCurHero()?.Hp ?? 0, Share) + Least;

    protected override void Apply(int sign) => isEnable = sign > 0;
}
