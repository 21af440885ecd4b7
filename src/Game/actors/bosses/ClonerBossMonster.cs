using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// A widow who is four: below three quarters and below half of her hit points she splits, a part in each corner, and the parts
/// take turns to strike; in the last quarter she is one again. The parts are of this class, too, marked as
/// <see cref="MonsterBase.isBossSubMonster"/>. She must be ranged, since the turns are those of the volley.
/// </summary>
[method: SetsRequiredMembers]
public sealed partial class ClonerBossMonster(Monster panel) : BossMonster(panel)
{
    /// <summary>The corners, clockwise, and how a body lies there.</summary>
    private static readonly (Vector2 Side, string Avatar)[] Corners =
        [(new(1, -1), "boss_ghost_left_up"), (new(-1, -1), "boss_ghost_right_up"), (new(-1, 1), "boss_ghost_right_down"), (new(1, 1), "boss_ghost_left_down")];

    private static readonly List<Vector2> posList = [];

    /// <summary>The share of hit points below which she transforms next.</summary>
    private static float hpRate;

    /// <summary>She transforms: nobody can be struck.</summary>
    private static bool isForceWait;

    /// <summary>The parts stand elsewhere, and strike in the order of the corners.</summary>
    private static bool isNeedSort;

    /// <summary>Where in the volley the search for the next striker begins.</summary>
    private static int attackIndex;

    /// <summary>Her armor when she last split.</summary>
    private static int stashArmor;

    private bool isWithAttackAnim;

    protected override (string Name, string Detail) Power => ("cm_clone_boss_affix_name", "cm_clone_boss_affix_detail");

    public override void OnLeftClick()
    {
        if (!isForceWait) base.OnLeftClick();
    }

    public override int GetDropScores() => isBossSubMonster ? base.GetDropScores() / 2 : base.GetDropScores();

    public override int CalculateExp(int enemyLvl) => isBossSubMonster ? 0 : base.CalculateExp(enemyLvl);

    /// <summary>Who only watches in this round does not count as a striker.</summary>
    public override bool Attack(Actor? target, bool withAttackAni)
    {
        if (!IsHasBehaviorState(ActorBehaviorState.eCanNotHurt)) return base.Attack(target, isWithAttackAnim);
        EndBlow();
        CheckRoundEnd();
        return target.Exists();
    }

    public override void AttackWork(Actor target)
    {
        if (isNeedSort) Round.Shooters = [.. posList.Select(static cell => Round.Shooters.Find(one => one.matrixPos == cell)).OfType<MonsterBase>()];
        isNeedSort = false;
        MakeAttackOrder();
        base.AttackWork(target);
        GameData.EventWork();
        CheckMainBossAction();
    }

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        CheckMainBossAction();
        return true;
    }

    public override void DoDiedWork()
    {
        base.DoDiedWork();
        if (isBossSubMonster || !GameData.bossDied) return;
        GameData.CheckBossRewards();
        SteamWork.UnlockAchievement(AchType.eACH95);
        EndRun();
    }

    /// <summary>In a corner, or large in the middle.</summary>
    public override void FitPosition()
    {
        int corner = posList.IndexOf(matrixPos);
        (var side, AvatarName) = corner < 0 ? (new Vector2(-1, 1), "boss_ghost_big") : Corners[corner];
        FitBody(this, side);
    }

    protected override void OnStarted()
    {
        if (!isBossSubMonster) Reset();
        GameMacro.manaDropRate = 0;
        base.OnStarted();
        if (isBossSubMonster)
        {
            curArmor = stashArmor;
            return;
        }
        GuardExit();
        FitPosition();
        KeepCellsFree();
        GameData.usableGridList.RemoveAll(static cell => posList.Exists(corner => Vector2.Distance(cell, corner) < 2)); // her parts will stand there
    }

    /// <summary>No part turns to stone, as other guards of a boss do.</summary>
    protected override void Die()
    {
        attackIndex = Math.Max(attackIndex - 1, 0);
        if (!isBossSubMonster) TakeOthersAlong();
        else if (!isForceDied)
        {
            MakeAttackOrder();
            GameData.EventWork();
        }
        DoDiedWork();
    }

    private static void Reset()
    {
        (hpRate, attackIndex, isNeedSort, isForceWait) = (0.75f, 0, false, false);
        int bottom = GameMacro.gridRows - 1, right = GameMacro.gridCols - 1;
        posList.Clear();
        posList.AddRange([new(0, 0), new(0, right), new(bottom, right), new(bottom, 0)]);
    }

    /// <summary>One strikes in this round: the next in turn who can.</summary>
    private static void MakeAttackOrder()
    {
        foreach (var part in Round.Shooters.OfType<ClonerBossMonster>())
        {
            part.AddBehavoirState(ActorBehaviorState.eCanNotHurt);
            part.isWithAttackAnim = false;
        }
        int count = Round.Shooters.Count;
        for (int i = 0; i < count; i++)
        {
            int index = (i + attackIndex) % count;
            if (Round.Shooters[index] is not ClonerBossMonster { state: not ActorState.eDied } part || !part.Exists() || part.IsStill()) continue;
            attackIndex = (index + 1) % count;
            part.RemoveBehaviorState(ActorBehaviorState.eCanNotHurt);
            part.isWithAttackAnim = !part.isBeHited;
            return;
        }
    }
}
