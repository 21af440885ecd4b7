using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The monsters' answer to an action of the player on the board. It is over when both halves are: the monsters have struck, and
/// nothing that they sent is still on its way to the hero. Then everybody's skills and affixes work, once. README.md in the folder
/// above tells how it goes.
/// </summary>
public static class Round
{
    private const float CloseBlowFirst = 0.2f, ShotPause = 0.15f, EmptySeconds = 0.15f, Limit = 5, WatchStep = 0.5f, WatchLimit = 8;

    public static bool isMonstersDone = true, isHeroDone = true;

    /// <summary>The ranged monsters in view: they answer every action.</summary>
    public static List<MonsterBase> Shooters = [];

    /// <summary>Those who are still to strike.</summary>
    private static readonly List<MonsterBase> strikers = [];

    /// <summary>The last round whose work has been asked for, and whether it is still to be done.</summary>
    private static int worked;
    private static bool isWorkDue;

    static Round() => GameData.onClearByLevel += Drop;

    private static bool AreHalvesDone => isMonstersDone && isHeroDone;

    public static int ToStrike => strikers.Count;

    /// <summary>Grows with each round, and when the board changes: what was to end an older one then leaves the new one alone.</summary>
    public static int Number { get; private set; }

    /// <summary>Rounds that hung until a timer ended them. There should be none.</summary>
    public static int Forced { get; private set; }

    /// <summary>Every click on the board waits for it.</summary>
    public static bool IsOver => AreHalvesDone && !isWorkDue;

    /// <summary>Skills and props can be used: no strike or hit is still to be seen, either.</summary>
    public static bool IsAtRest => IsOver
        && GameData.visiableMonsterList.TrueForAll(static monster => monster.state == ActorState.eDied || monster.isAtkRoundEnd && monster.isBeAtkRoundEnd);

    /// <param name="target">Whom the hero fights; null after a cover opened.</param>
    /// <param name="isIgnore">The target has no part in it.</param>
    public static void Begin(MonsterBase? target, bool isIgnore)
    {
        Number++;
        isMonstersDone = false;
        strikers.Clear();
        if (target.Exists() && !isIgnore && !target.IsStill()) strikers.Add(target);
        bool isCloseFight = strikers.Exists(static one => one.rangeMode != AttackRange.eRemote);
        if (Hero.GetCurHero() is { } hero) hero.AwaitBlows(isCloseFight && !target!.IsHasBehaviorState(ActorBehaviorState.eCanNotHurt) ? 1 : 0);
        Monster[] shooters = [.. Shooters.OfType<Monster>().Where(one => one != target && CanShoot(one))];
        strikers.AddRange(shooters);
        if (HelpBehavior.GetInstance() is not { } service) return;
        if (shooters.Length > 0) service.Run(Volley(shooters, isCloseFight, Number));
        service.Run(strikers.Count == 0 ? EndEmpty(Number) : EndAtLimit(Number));
    }

    /// <summary>A round in which nobody answers: the hero's first blow has killed.</summary>
    public static void Pass()
    {
        Number++;
        strikers.Clear();
        Finish();
    }

    /// <summary>It has struck, or never will. The last one ends the monsters' half; who isn't waited for changes nothing.</summary>
    public static void CountOff(MonsterBase striker)
    {
        if (strikers.Remove(striker) && strikers.Count == 0) Finish();
    }

    /// <summary>Another board: nothing that was pending counts there.</summary>
    public static void Drop()
    {
        worked = ++Number;
        strikers.Clear();
        isMonstersDone = isHeroDone = true;
        isWorkDue = false;
    }

    /// <summary>Ends whatever hangs, as long as the service lives.</summary>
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
            Force();
            totalTime = 0;
        }
    }

    /// <summary>The monsters are done. The round's work runs as soon as nothing else is pending, and never twice.</summary>
    private static void Finish()
    {
        isMonstersDone = true;
        if (Hero.GetCurHero() is not { state: not ActorState.eDied } hero)
        {
            isHeroDone = true;
            isWorkDue = false;
            return;
        }
        hero.CheckRoundEnd();
        if (worked == Number) return;
        worked = Number;
        isWorkDue = true;
        hero.Run(Work(Number));
    }

    private static IEnumerator<Wait> Work(int round)
    {
        while (!AreHalvesDone) yield return Wait.Frame;
        if (round != Number) yield break;
        GameData.AutoWork();
        GameData.EventWork();
        ForgetBlows();
        isWorkDue = false;
    }

    /// <summary>The ranged monsters shoot, one after the other. Some may be dead by then, or can't any more.</summary>
    private static IEnumerator<Wait> Volley(Monster[] shooters, bool isDelay, int round)
    {
        if (isDelay) yield return Wait.Seconds(CloseBlowFirst);
        foreach (var monster in shooters)
        {
            if (round != Number) yield break;
            if (!strikers.Contains(monster)) continue;
            if (!CanShoot(monster) || Hero.GetCurHero() is not { } hero)
            {
                CountOff(monster);
                continue;
            }
            HelpBehavior.GetInstance()?.Run(monster.RemoteAttackCheck(hero));
            yield return Wait.Seconds(ShotPause);
        }
    }

    private static bool CanShoot(Monster monster) => monster.Exists() && monster.state != ActorState.eDied && !monster.IsStill()
        && !monster.IsHasBehaviorState(ActorBehaviorState.eBanAttack) && !GameData.banAutoAttacRemotekMonsterList.Contains(monster.monsterType)
        && !(Hero.GetCurHero()?.IsHasBuffState(ActorBuffState.eInvisible) ?? false);

    /// <summary>Nobody strikes.</summary>
    private static IEnumerator<Wait> EndEmpty(int round)
    {
        yield return Wait.Seconds(EmptySeconds);
        if (round == Number && !isMonstersDone) Finish();
    }

    private static IEnumerator<Wait> EndAtLimit(int round)
    {
        yield return Wait.Seconds(Limit);
        if (round == Number && !IsOver) Force();
    }

    private static void Force()
    {
        Log.Info($"force reset!!! Round {Number} hung; still to strike: {string.Join(", ", strikers.Select(static one => one.Owner.Name))}");
        Forced++;
        strikers.Clear();
        isHeroDone = true;
        isWorkDue = false;
        ForgetBlows();
        GameData.EventWork();
        Finish();
    }

    private static void ForgetBlows()
    {
        var fighters = GameData.visiableMonsterList.Where(static one => one.state != ActorState.eDied).Append<Actor?>(Hero.GetCurHero());
        foreach (var actor in fighters.OfType<Actor>().ToArray())
        {
            actor.ClearBeAttackActor();
            actor.ClearAttackActor();
        }
    }
}
