using Gorvath.Engine;

namespace Gorvath;

// The monsters answer every action on the board. README.md tells how a round begins and ends.
public abstract partial class MonsterBase
{
    private const float ShotDelay = 0.15f, EmptyRound = 0.15f;

    /// <summary>Those who shoot when a cover opens.</summary>
    public static List<MonsterBase> remoteMonsterList = [];

    /// <summary>Strikers of this round that are not done; a death can take it below 0.</summary>
    public static int curMonsterCount;

    /// <summary>The monsters' half of the round. Every click waits for both halves.</summary>
    public static bool isRoundCompleted = true;

    /// <summary>Counts the rounds, so that a late end of one does not end the next.</summary>
    public static int roundNumber { get; private set; }

    /// <param name="target">Whom the hero fights; null after a cover opened.</param>
    /// <param name="isIgnore">The target has no part in it.</param>
    public static void DoMonstersRound(MonsterBase? target, bool isIgnore)
    {
        var hero = Hero.GetCurHero();
        if (hero != null) hero.attackActorCount = 0;
        isRoundCompleted = false;
        curMonsterCount = 0;
        roundNumber++;
        bool isCloseFight = target.Exists() && !isIgnore && target.rangeMode != AttackRange.eRemote && !target.IsStill();
        if (isCloseFight && !target!.IsHasBehaviorState(ActorBehaviorState.eCanNotHurt))
        {
            if (hero != null) hero.attackActorCount++;
            curMonsterCount++;
        }
        bool isHeroSeen = !(hero?.IsHasBuffState(ActorBuffState.eInvisible) ?? false);
        curMonsterCount += remoteMonsterList.Count(monster =>
            monster.Exists() && isHeroSeen && !monster.IsStill() && !(isIgnore && monster == target) && !monster.IsHasBehaviorState(ActorBehaviorState.eCanNotHurt));
        var service = HelpBehavior.GetInstance();
        if (remoteMonsterList.Count > 0) service?.DoRemoteMonsterAttackByDelay(target, isCloseFight, ShotDelay);
        bool isNobody = curMonsterCount == 0 && !(target.OrNone()?.IsHasAffix(MonsterAffixType.eEliteCurer) ?? false);
        if (isIgnore || isNobody) service?.CompleteRoundByDelay(EmptyRound);
        else service?.StartRoundEndTimer();
    }

    public override bool Attack(Actor? target, bool withAttackAni)
    {
        bool isHarmless = IsHasBehaviorState(ActorBehaviorState.eCanNotHurt);
        if (state == ActorState.eAlive && !isHarmless) Hero.isRoundCompleted = false;
        bool hasStruck = base.Attack(target, withAttackAni);
        if (withAttackAni && !(rangeMode == AttackRange.eRemote && isHarmless)) CheckRoundEnd(false);
        return hasStruck;
    }

    /// <summary>One striker is done. The last one ends the monsters' round.</summary>
    public override void CheckRoundEnd(bool isForce)
    {
        if (isRoundCompleted && !isForce) return;
        if (--curMonsterCount > 0) return;
        isRoundCompleted = true;
        Hero.GetCurHero()?.CheckRoundEnd(false);
        Hero.ClearRoundArgsStart();
    }

    /// <summary>Inactive, or stone.</summary>
    public bool IsStill() => IsHasBehaviorState(ActorBehaviorState.eInActive) || IsHasDebuffState(ActorDebuffState.ePetrochemical);

    /// <summary>Who has already been counted off, or was never counted, must not be counted off again when it dies.</summary>
    private void SettleRound()
    {
        bool isFirst = actionSeq == ActionSquence.eFirst, hasStruck = beAttackActor != null, wasStruck = attackActor != null;
        bool isCounted = rangeMode == AttackRange.eClose
            ? !isFirst && (hasStruck || wasStruck)
            : isFirst ? !hasStruck && !wasStruck : !(hasStruck && !wasStruck);
        if (isCounted) CheckRoundEnd(true);
    }
}
