namespace Gorvath;

/// <summary>The hero rises by a level.</summary>
public sealed class LevelUpgradeSkill : HeroPropSkill
{
    protected override void Work(Hero hero) => hero.ForceLevelUpgrade();
}
