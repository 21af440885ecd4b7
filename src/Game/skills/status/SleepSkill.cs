/*
 * Keeps its bearer in the sleep state until a blow wakes it. Init frees the covers around the
 * sleeper and sets the state, DoWork stretches or shortens the rounds, and EndWork removes the
 * state and lets a fitting monster hold its covers again.
 */
namespace Gorvath;

/// <summary>Sleeps until it is struck, and holds no cover meanwhile.</summary>
public sealed class SleepSkill : MultiTargetsSkillBase
{
    public SleepSkill() => buffType = BuffType.eDebuff;

    public override bool Init()
    {
        if (!base.Init()) return false;
        GridWork.FreeCovers(target.matrixPos, isForAll: true);
        target.AddDebuffState(ActorDebuffState.eSleep, true);
        return true;
    }

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        isUsed = true;
        // Each round without a hit adds one to the count, so sleep doesn't run out by itself; a
        // hit takes one off.
        currentRound += target.isBeHited ? -1 : 1;
        return true;
    }

    public override void EndWork()
    {
        target.RemoveDebuffState(ActorDebuffState.eSleep);
        // Only a living close-range monster holds covers again. A dead one must not, or its covers
        // would stay held with nobody there.
        if (target is MonsterBase { rangeMode: AttackRange.eClose, state: not ActorState.eDied }) GridWork.HoldCovers(target.matrixPos);
    }
}
