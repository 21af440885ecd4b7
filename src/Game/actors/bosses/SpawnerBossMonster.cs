/*
 * Runs a boss who fills the board with minions and, as her hit points fall, kills them to heal and
 * hit harder. OnStarted reads the minion rows before it starts the first brood, since MakeMonster
 * picks from them. After that AutoWork drives each round: it counts towards the next birth, then
 * checks whether a meal is due. Her death takes the others along, and DoDiedWork ends the run once
 * GameData.bossDied is set.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Fills the board with her brood, and swallows it when she bleeds.</summary>
[method: SetsRequiredMembers]
public sealed class SpawnerBossMonster(Monster panel) : BossMonster(panel)
{
    private const int FirstBrood = 5, Pictures = 3;
    private const float HealPerHead = 0.05f, AttackPerHead = 0.01f, AttackPerMeal = 0.15f;

    /// <summary>No more are born while so many are shown, herself included.</summary>
    private const int maxMonsterCount = 10;

    private const int callStep = 2;

    /// <summary>Hit points below which she swallows for the first, second and third time.</summary>
    private static readonly float[] Hunger = [0.7f, 0.4f, 0.1f];

    /// <summary>
    /// roundCount runs 0, 1, 2, so a birth comes with the third counted round; a full board stops
    /// the count. swallowCount is the index of the next threshold in Hunger, so at 3 there are no
    /// more meals.
    /// </summary>
    public int roundCount, swallowCount;

    private List<MonsterAttrClone> subMonsterList = [];

    protected override (string Name, string Detail) Power => ("cm_spawn_boss_affix_name", "cm_spawn_boss_affix_detail");

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        CountToNextBirth();
        // One meal a round at most: a fall from 0.8 to 0.3 makes the first due now, and the second
        // next round only if she is still below 0.4 after healing.
        if (swallowCount >= Hunger.Length || HpRate >= Hunger[swallowCount]) return true;
        EnhanceAtk(AttackPerMeal);
        SwallowSkill(HealPerHead);
        swallowCount++;
        return true;
    }

    /// <param name="resotreRate">Of her hit points, for each who is shown.</param>
    public void SwallowSkill(float resotreRate)
    {
        // Counted before the deaths, which could shorten the list. With 6 shown, AutoWork's call
        // restores 6 * 0.05 = 0.3 and adds 6 * 0.01 = 0.06 attack.
        int heads = GameData.visiableMonsterList.Count;
        foreach (var one in Others().Where(one => one.monsterType != monsterType)) one.ChangeState(ActorState.eDied, true);
        RestoreHp(heads * resotreRate);
        EnhanceAtk(heads * AttackPerHead);
    }

    public void MakeMonster()
    {
        if (GameData.usableGridList.Count < 2) return;
        var cell = Chance.Rules.Pick(GameData.usableGridList);
        // Taken off the list at once, so that the next birth can't pick the same cell.
        GameData.usableGridList.Remove(cell);
        var row = Chance.Rules.Pick(subMonsterList).DeepClone<MonsterAttrClone>();
        var minion = MonsterFactory.GenerateMonsterInst(row, MaskGrid.Det2Pos((int)cell.X, (int)cell.Y), MonsterSizeType.eNormal);
        minion.AvatarName = $"minion_octopus_0{Chance.Looks.Range(1, Pictures + 1)}";
        AudioManager.GetInstance()?.PlayBossGenerateMinion();
    }

    public override void DoDiedWork()
    {
        base.DoDiedWork();
        if (!GameData.bossDied) return;
        GameData.CheckBossRewards();
        SteamWork.UnlockAchievement(AchType.eACH94);
        EndRun();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        FitBody(this, new Vector2(-1, 1));
        KeepCellsFree();
        GuardExit();
        subMonsterList = ReadServants(MonsterType.eSubMonster5);
        Run(InitSubMonsters());
    }

    protected override void Die()
    {
        base.Die();
        TakeOthersAlong();
    }

    private void CountToNextBirth()
    {
        if (GameData.visiableMonsterList.Count >= maxMonsterCount) return;
        if (roundCount == 0 || roundCount % callStep != 0)
        {
            roundCount++;
            return;
        }
        MakeMonster();
        // The count starts anew even when MakeMonster found fewer than two free cells and made
        // nobody.
        roundCount = 0;
    }

    private IEnumerator<Wait> InitSubMonsters()
    {
        for (int i = 0; i < FirstBrood; i++)
        {
            yield return Wait.Seconds(0.05f);
            MakeMonster();
        }
    }
}
