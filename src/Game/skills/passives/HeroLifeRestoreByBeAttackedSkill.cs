namespace Gorvath;

/// <summary>With luck, a blow heals the hero instead.</summary>
public sealed class HeroLifeRestoreByBeAttackedSkill : HeroGiftSkillBase
{
    public const float triggerRate = 0.15f;
    public static bool isEnable;

    protected override void Apply(int sign) => isEnable = sign > 0;
}
