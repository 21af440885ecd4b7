/*
 * Adds 10 to the extra maximum when given, and subtracts it when taken back.
 */
namespace Gorvath;

/// <summary>A larger soul bottle.</summary>
public sealed class HeroSoulMaxUpSkill : HeroGiftSkillBase
{
    private const int Souls = 10;

    protected override void Apply(int sign) => MagicBltUI.IncMaxLvExtra(sign * Souls);
}
