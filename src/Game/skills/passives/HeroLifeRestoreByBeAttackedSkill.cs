namespace Gorvath;

/// <summary>With luck, a blow heals the hero instead.</summary>
public sealed class HeroLifeRestoreByBeAttackedSkill : HeroGiftSkillBase
{
    public const float triggerRate = 0.15f;
    public static bool isEnable;

    static HeroLifeRestoreByBeAttackedSkill() => GameData.onResetAllData += static () => isEnable = false;

    protected override void Apply(int sign) => isEnable = sign > 0;
}
