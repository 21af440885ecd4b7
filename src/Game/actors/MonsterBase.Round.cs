namespace Gorvath;

// The monsters answer every action on the board. README.md tells how a round begins and ends.
public abstract partial class MonsterBase
{
    /// <summary>Who shoots. The list of the same name in <see cref="GameData"/> has those who still hide.</summary>
    public static List<MonsterBase> remoteMonsterList { get => Round.Shooters; set => Round.Shooters = value; }

    /// <summary>Strikers of this round that are not done.</summary>
    public static int curMonsterCount => Round.ToStrike;

    /// <summary>The monsters' half of the round. Every click waits for both halves.</summary>
    public static bool isRoundCompleted { get => Round.isMonstersDone; set => Round.isMonstersDone = value; }

    public override bool Attack(Actor? target, bool withAttackAni)
    {
        bool isHarmless = IsHasBehaviorState(ActorBehaviorState.eCanNotHurt);
        if (state == ActorState.eAlive && !isHarmless) Hero.isRoundCompleted = false;
        bool hasStruck = base.Attack(target, withAttackAni);
        if (withAttackAni) CheckRoundEnd();
        return hasStruck;
    }

    /// <summary>It has struck, or never will.</summary>
    public override void CheckRoundEnd() => Round.CountOff(this);

    /// <summary>Inactive, or stone.</summary>
    public bool IsStill() => IsHasBehaviorState(ActorBehaviorState.eInActive) || IsHasDebuffState(ActorDebuffState.ePetrochemical);
}
