namespace Gorvath;

/// <summary>Dead monsters may leave a blood vial.</summary>
public sealed class HeroBloodGiftSkill : HeroGiftSkillBase
{
    public const float triggerRate = 0.15f;
    public static bool isEnable;

    static HeroBloodGiftSkill() => GameData.onResetAllData += static () => isEnable = false;

    protected override void Apply(int sign) => isEnable = sign > 0;
}
