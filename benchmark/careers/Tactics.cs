namespace Gorvath.Benchmark;

/// <summary>Whom he would strike next: archers at once, everybody else when no cover is left to open, the cheapest first.</summary>
internal static class Tactics
{
    /// <summary>Null when there is nobody whom he can afford, or better things to do.</summary>
    public static Duel? Next()
    {
        var duels = Duels();
        if (GameData.isBossBattle) return InTheHall(duels);
        if (Cheapest(duels.Where(static duel => duel.IsAffordable && Sight.IsArcher(duel.Foe))) is { } archer) return archer;
        return Sight.Covers.Count > 0 ? null : Cheapest(duels.Where(static duel => duel.IsAffordable));
    }

    /// <summary>When there is no way around a fight.</summary>
    public static Duel? Forced() => Cheapest(Duels());

    /// <summary>The worst of those who stand between him and the way out, or who shoot at him.</summary>
    public static Duel? Dearest() => Duels().OrderByDescending(static duel => duel.Loss).Select(static duel => (Duel?)duel).FirstOrDefault();

    public static List<Duel> Duels() => [.. Sight.Monsters.Where(Sight.IsInReach).Select(Duel.With)];

    /// <summary>Helpers that fall quickly first, then the boss.</summary>
    private static Duel? InTheHall(List<Duel> duels) =>
        Cheapest(duels.Where(static duel => duel.Foe.monsterLvlType != MonsterLevelType.eBoss && !duel.Foe.isBossSubMonster && duel.Blows <= 2.5f))
        ?? Cheapest(duels.Where(static duel => duel.Foe.monsterLvlType == MonsterLevelType.eBoss)) ?? Cheapest(duels);

    private static Duel? Cheapest(IEnumerable<Duel> duels) =>
        duels.OrderBy(static duel => duel.IsInVain).ThenBy(static duel => duel.Loss).ThenBy(static duel => duel.Blows)
            .Select(static duel => (Duel?)duel).FirstOrDefault();
}
