namespace Gorvath;

/// <summary>Cures the hero's poison.</summary>
public sealed class AntiPoisonSkill : HeroPropSkill
{
    protected override void Work(Hero hero) => MPosionSkill.ForceUninit();
}
