using Gorvath.Engine;

namespace Gorvath;

// The volley of the ranged monsters, and the timers that end a round.
public sealed partial class HelpBehavior
{
    private const float CloseBlowFirst = 0.2f, RoundEnd = 5, WatchStep = 0.5f, WatchLimit = 8;

    /// <summary>Rounds that only the watchdog has ended. There should be none.</summary>
    public static int forcedRounds { get; private set; }

    protected override void OnStarted() => Run(RoundCounter());

    /// <param name="isDelay">A close monster strikes first.</param>
    public void DoRemoteMonsterAttackByDelay(MonsterBase? exceptTarget, bool isDelay, float delay) => Run(DoRemoteMonsterAttack(exceptTarget, isDelay, delay));

    /// <summary>Ends a round in which nobody strikes.</summary>
    public void CompleteRoundByDelay(float delay) => Run(DoDelay(delay, MonsterBase.roundNumber));

    public void StartRoundEndTimer() => Run(DelayToEnd());

    public void StopRoundEndTimer() => StopTask(nameof(DelayToEnd));

    private IEnumerator<Wait> DoRemoteMonsterAttack(MonsterBase? exceptTarget, bool isDelay, float delay)
    {
        if (isDelay) yield return Wait.Seconds(CloseBlowFirst);
        for (int i = 0; i < MonsterBase.remoteMonsterList.Count; i++)
        {
            if (Hero.GetCurHero() is { } hero && !hero.IsHasBuffState(ActorBuffState.eInvisible)
                && MonsterBase.remoteMonsterList[i] is Monster monster && monster != exceptTarget && monster.Exists() && !monster.IsStill()
                && !monster.IsHasBehaviorState(ActorBehaviorState.eBanAttack) && !GameData.banAutoAttacRemotekMonsterList.Contains(monster.monsterType))
            {
                Run(monster.RemoteAttackCheck(hero));
                yield return Wait.Seconds(delay);
            }
            yield return Wait.Frame;
        }
    }

    /// <summary>The round may have ended by itself, and another one begun.</summary>
    private static IEnumerator<Wait> DoDelay(float delay, int round)
    {
        yield return Wait.Seconds(delay);
        if (MonsterBase.isRoundCompleted || round != MonsterBase.roundNumber) yield break;
        MonsterBase.isRoundCompleted = true;
        Hero.ClearRoundArgsStart();
    }

    private static IEnumerator<Wait> DelayToEnd()
    {
        yield return Wait.Seconds(RoundEnd);
        MonsterBase.isRoundCompleted = Hero.isRoundCompleted = true;
        Hero.ClearRoundArgsStart();
    }

    private static IEnumerator<Wait> RoundCounter()
    {
        float totalTime = 0;
        int round = MonsterBase.roundNumber;
        while (true)
        {
            yield return Wait.Seconds(WatchStep);
            // Who clicks fast is always seen within a round, but each time in another one.
            bool isStuck = round == MonsterBase.roundNumber && !(MonsterBase.isRoundCompleted && Hero.isRoundCompleted);
            round = MonsterBase.roundNumber;
            totalTime = isStuck ? totalTime + WatchStep : 0;
            if (totalTime < WatchLimit) continue;
            Log.Info("force reset!!!");
            forcedRounds++;
            MonsterBase.isRoundCompleted = Hero.isRoundCompleted = true;
            foreach (var actor in GameData.visiableMonsterList.OfType<Actor>().Append(Hero.GetCurHero()).OfType<Actor>())
            {
                actor.ClearBeAttackActor();
                actor.ClearAttackActor();
            }
            GameData.EventWork();
            totalTime = 0;
        }
    }
}
