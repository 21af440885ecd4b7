using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The monsters' answer to an action of the player on the board. It is over when both halves are: the monsters have struck, and
/// nothing that they sent is still on its way to the hero. README.md of this folder's parent tells how it goes.
/// </summary>
public static class Round
{
    private const float CloseBlowFirst = 0.2f, ShotPause = 0.15f, EmptySeconds = 0.15f, Limit = 5, WatchStep = 0.5f, WatchLimit = 8;

    /// <summary>Strikers that are not done; a death can take it below 0.</summary>
    public static int toStrike;
    public static bool isMonstersDone = true, isHeroDone = true;

    private static TimedTask? limit;

    static Round() => GameData.onClearByLevel += Drop;

    /// <summary>Rounds so far, so that a late end of one does not end the next.</summary>
    public static int Number { get; private set; }

    /// <summary>Rounds that only the watchdog has ended. There should be none.</summary>
    public static int Forced { get; private set; }

    /// <summary>Every click on the board waits for it.</summary>
    public static bool IsOver => isMonstersDone && isHeroDone;

    /// <summary>Skills and props can be used: no strike or hit is still to be seen, either.</summary>
    public static bool IsAtRest => IsOver
        && GameData.visiableMonsterList.TrueForAll(static monster => monster.state == ActorState.eDied || monster.isAtkRoundEnd && monster.isBeAtkRoundEnd);

    /// <param name="target">Whom the hero fights; null after a cover opened.</param>
    /// <param name="isIgnore">The target has no part in it.</param>
    public static void Begin(MonsterBase? target, bool isIgnore)
    {
        var hero = Hero.GetCurHero();
        if (hero != null) hero.attackActorCount = 0;
        isMonstersDone = false;
        toStrike = 0;
        Number++;
        bool isCloseFight = target.Exists() && !isIgnore && target.rangeMode != AttackRange.eRemote && !target.IsStill();
        if (isCloseFight && !target!.IsHasBehaviorState(ActorBehaviorState.eCanNotHurt))
        {
            if (hero != null) hero.attackActorCount++;
            toStrike++;
        }
        bool isHeroSeen = !(hero?.IsHasBuffState(ActorBuffState.eInvisible) ?? false);
        toStrike += MonsterBase.remoteMonsterList.Count(monster =>
            monster.Exists() && isHeroSeen && !monster.IsStill() && !(isIgnore && monster == target) && !monster.IsHasBehaviorState(ActorBehaviorState.eCanNotHurt));
        if (HelpBehavior.GetInstance() is not { } service) return;
        if (MonsterBase.remoteMonsterList.Count > 0) service.Run(Volley(target, isCloseFight));
        bool isNobody = toStrike == 0 && !(target.OrNone()?.IsHasAffix(MonsterAffixType.eEliteCurer) ?? false);
        if (isIgnore || isNobody) service.Run(EndEmpty(Number));
        else limit = service.Run(EndAtLimit());
    }

    /// <summary>One striker is done. The last one ends the monsters' half.</summary>
    public static void CountOff(bool isForce)
    {
        if (isMonstersDone && !isForce) return;
        if (--toStrike > 0) return;
        isMonstersDone = true;
        Hero.GetCurHero()?.CheckRoundEnd(false);
        Finish();
    }

    /// <summary>The monsters are done: the round's work runs as soon as nothing is pending.</summary>
    public static void Finish()
    {
        limit?.Stop();
        if (Hero.GetCurHero() is { state: not ActorState.eDied } hero) hero.Run(Work(hero));
        else isHeroDone = true;
    }

    /// <summary>Another board: nothing that was pending counts there.</summary>
    public static void Drop() => isMonstersDone = isHeroDone = true;

    /// <summary>Ends a round that hangs, as long as the service lives.</summary>
    public static IEnumerator<Wait> Watch()
    {
        float totalTime = 0;
        int round = Number;
        while (true)
        {
            yield return Wait.Seconds(WatchStep);
            // Who clicks fast is always seen within a round, but each time in another one.
            totalTime = round == Number && !IsOver ? totalTime + WatchStep : 0;
            round = Number;
            if (totalTime < WatchLimit) continue;
            Log.Info("force reset!!!");
            Forced++;
            isMonstersDone = isHeroDone = true;
            ForgetBlows();
            GameData.EventWork();
            totalTime = 0;
        }
    }

    /// <summary>The ranged monsters shoot, one after the other.</summary>
    private static IEnumerator<Wait> Volley(MonsterBase? exceptTarget, bool isDelay)
    {
        if (isDelay) yield return Wait.Seconds(CloseBlowFirst);
        for (int i = 0; i < MonsterBase.remoteMonsterList.Count; i++)
        {
            if (Hero.GetCurHero() is { } hero && !hero.IsHasBuffState(ActorBuffState.eInvisible)
                && MonsterBase.remoteMonsterList[i] is Monster monster && monster != exceptTarget && monster.Exists() && !monster.IsStill()
                && !monster.IsHasBehaviorState(ActorBehaviorState.eBanAttack) && !GameData.banAutoAttacRemotekMonsterList.Contains(monster.monsterType))
            {
                HelpBehavior.GetInstance()?.Run(monster.RemoteAttackCheck(hero));
                yield return Wait.Seconds(ShotPause);
            }
            yield return Wait.Frame;
        }
    }

    /// <summary>Nobody strikes. The round may have ended by itself, and another one begun.</summary>
    private static IEnumerator<Wait> EndEmpty(int round)
    {
        yield return Wait.Seconds(EmptySeconds);
        if (isMonstersDone || round != Number) yield break;
        isMonstersDone = true;
        Finish();
    }

    private static IEnumerator<Wait> EndAtLimit()
    {
        yield return Wait.Seconds(Limit);
        isMonstersDone = isHeroDone = true;
        Finish();
    }

    private static IEnumerator<Wait> Work(Hero hero)
    {
        while (!IsOver) yield return Wait.Frame;
        GameData.AutoWork();
        GameData.EventWork();
        ForgetBlows();
    }

    private static void ForgetBlows()
    {
        foreach (var actor in GameData.visiableMonsterList.Where(static one => one.state != ActorState.eDied).OfType<Actor>().Append(Hero.GetCurHero()).OfType<Actor>().ToArray())
        {
            actor.ClearBeAttackActor();
            actor.ClearAttackActor();
        }
    }
}
