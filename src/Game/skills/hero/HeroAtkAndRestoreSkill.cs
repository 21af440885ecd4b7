namespace Gorvath;

/// <summary>A verdict on everybody in sight. The more are guilty, the more it does, and the more it heals.</summary>
public sealed class HeroAtkAndRestoreSkill : HeroSelfSkill
{
    private const float ForEach = 0.2f, Heal = 0.5f;

    protected override void Apply()
    {
        var monsters = GameData.GetAvailableMonsterList();
        int damage = Rates.Up(FinalDmg * ((monsters.Count - 1) * ForEach + ForEach));
        foreach (var monster in monsters) SkillFxManager.ShowHolySanctionFx(monster, damage);
        if (monsters.Count > 0) target.RestoreHp(Rates.Up(damage * Heal * monsters.Count));
    }
}
