namespace Gorvath;

/// <summary>Light strikes all monsters in sight. The more there are, the harder it strikes, and the more it heals the hero.</summary>
public sealed class HeroAtkAndRestoreSkill : HeroSelfSkill
{
    private const float ForEach = 0.2f, Heal = 0.5f;

    protected override bool IsOfUse(Hero hero) => IsAnybodyThere;

    protected override void Apply()
    {
        var monsters = GameData.GetAvailableMonsterList();
        int damage = Rates.Up(FinalDmg * ((monsters.Count - 1) * ForEach + ForEach));
        foreach (var monster in monsters) SkillFxManager.ShowHolySanctionFx(monster, damage);
        if (monsters.Count > 0) target.RestoreHp(Rates.Up(damage * Heal * monsters.Count));
    }
}
