namespace Gorvath;

// Questions about the board that is shown. Lists are new ones.
public static partial class GameData
{
    /// <summary>The monsters in view that can be aimed at: stone can't.</summary>
    public static List<Monster> GetAvailableMonsterList() => [.. visiableMonsterList.OfType<Monster>().Where(static monster => !IsStone(monster))];

    /// <summary>Somebody in view would feel the loss of life.</summary>
    public static bool IsAnybodyMortal => GetAvailableMonsterList().Exists(static monster => !monster.IsKeptAlive);

    public static int GetPetrochemicalMonsterCount() => visiableMonsterList.Count(IsStone);

    public static MonsterBase? GetBossMonster() => visiableMonsterList.Find(static monster => monster.monsterLvlType == MonsterLevelType.eBoss);

    public static MonsterAffixAttribute? GetAffixByType(MonsterAffixType type) => monsterAffixMap?.Values.FirstOrDefault(affix => affix.type == type);

    /// <summary>Who keeps something from the hero, and the words of that power.</summary>
    public static string TellKeeper(Actor? keeper, MonsterAffixType power) => $"{keeper?.actorName}\n{GetAffixByType(power)?.affixDetail}";

    // Monsters that steal what the hero would regain.
    public static Monster? FindHpRestoreLockMonster() => FindThief<HpRestoreLockAffix>(null);

    public static Monster? FindMpRestoreLockMonster(MonsterBase? other) => FindThief<MpRestoreLockAffix>(other);

    public static Monster? FindMbRestoreLockMonster(MonsterBase? other) => FindThief<MbRestoreLockAffix>(other);

    private static Monster? FindThief<T>(MonsterBase? other) where T : AffixSkillBase =>
        eventList.OfType<T>().FirstOrDefault(affix => !IsStone(affix.owner) && affix.owner != other)?.owner as Monster;

    private static bool IsStone(Actor actor) => actor.IsHasDebuffState(ActorDebuffState.ePetrochemical);
}
