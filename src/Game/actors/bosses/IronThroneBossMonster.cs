using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// A king of stone and four guards. A guard that is beaten below half its hit points turns to stone and wakes him; each quarter
/// that he loses turns him back, and the guards stand as new. The floor must have 7 rows and 8 columns.
/// </summary>
[method: SetsRequiredMembers]
public sealed partial class IronThroneBossMonster(Monster panel) : BossMonster(panel)
{
    private const float Broken = 0.5f, Quarter = 0.25f;
    private const int HpPerStone = 2;
    private const float SecondsToTell = 6; // the doors are still to open

    /// <summary>Where the throne and the guards stand; they cover several cells each.</summary>
    private static readonly Vector2 Throne = new(-42, 4);
    private static readonly Vector2[] posList = [new(-162, 103), new(78, 103), new(-162, -97), new(78, -97)];

    /// <summary>The upper left cells of the blocks of four that nobody else can use.</summary>
    private static readonly Vector2[] Blocks = [new(2, 2), new(2, 4), new(3, 2), new(3, 4), new(0, 0), new(0, 6), new(5, 0), new(5, 6)];

    private static readonly MonsterAffixType[] affixTypeList =
        [MonsterAffixType.eAtkAuraOfBoss, MonsterAffixType.eCureBoss, MonsterAffixType.eMgAuraOfBoss, MonsterAffixType.eMgAuraOfNormal];

    /// <summary>What the hero may carry against a guard.</summary>
    private static readonly Dictionary<MonsterType, QuestEventCondType> Banes = new()
    {
        [MonsterType.eSubMonster1] = QuestEventCondType.eHasChain,
        [MonsterType.eSubMonster3] = QuestEventCondType.eHasEyeOfDead,
        [MonsterType.eSubMonster4] = QuestEventCondType.eHasPawPrintOfWolf,
    };

    /// <summary>The steps below the throne.</summary>
    public SceneObject? bgMask;

    /// <summary>His share of hit points when he last turned to stone.</summary>
    public float curHpRate = 1;

    protected override (string Name, string Detail) Power => ("cm_boss_affix_name", "cm_boss_affix_detail");

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        WatchGuards();
        return true;
    }

    /// <summary>A broken guard frees him; a quarter of his life later he is stone again, and they are whole.</summary>
    public void WatchGuards()
    {
        bool isFree = !IsHasDebuffState(ActorDebuffState.ePetrochemical);
        foreach (var guard in Others().Where(static one => one.isPetrochemicalCanReset && one.HpRate < Broken))
        {
            guard.AddDebuffState(ActorDebuffState.ePetrochemical, true);
            RemoveDebuffState(ActorDebuffState.ePetrochemical);
            GameData.EventWork();
            isFree = true;
        }
        if (isFree) Shield();
        if (curHpRate - HpRate >= Quarter) TurnBack();
    }

    protected override void OnStarted()
    {
        int stones = DataStatistics.total.usedMorvane; // the more the hero has spent, the stronger the king
        AttrMaxEnhance(new BaseAttribute { hp = HpPerStone * stones, extAttr = new BaseExtAttribute { dmgExtra = stones } }, false);
        ArmorEnhance(stones);
        base.OnStarted();
        Owner.Position = Throne;
        if (bgMask.Exists()) bgMask.Position = Throne;
        GuardExit();
        AddDebuffState(ActorDebuffState.ePetrochemical, true);
        foreach (var block in Blocks) RemoveGrids(block);
        Run(InitSubMonsters(ReadServants(MonsterType.eSubMonster1, MonsterType.eSubMonster2, MonsterType.eSubMonster3, MonsterType.eSubMonster4)));
    }

    private static void RemoveGrids(Vector2 basePos) =>
        GameData.usableGridList.RemoveAll(cell => cell.X - basePos.X is 0 or 1 && cell.Y - basePos.Y is 0 or 1);

    /// <summary>While he is awake, every blow on a guard that stands is blocked.</summary>
    private void Shield()
    {
        foreach (var guard in Others().Where(static one => one.state != ActorState.eDied && one.HpRate >= Broken))
        {
            guard.AddBuffState(ActorBuffState.eAllImmune);
            guard.AddBuffState(ActorBuffState.eBlockAll);
        }
    }

    private void TurnBack()
    {
        curHpRate = HpRate;
        AddDebuffState(ActorDebuffState.ePetrochemical, true);
        foreach (var guard in Others().Where(static one => one.state != ActorState.eDied && one.isPetrochemicalCanReset))
        {
            guard.RemoveBuffState(ActorBuffState.eAllImmune);
            guard.RemoveBuffState(ActorBuffState.eBlockAll);
            guard.RemoveDebuffState(ActorDebuffState.ePetrochemical);
            guard.RestoreAllHp();
        }
        GameData.EventWork();
    }

    private static IEnumerator<Wait> InitSubMonsters(List<MonsterAttrClone> rows)
    {
        var afraid = new List<string>();
        for (int i = 0; i < posList.Length && i < rows.Count; i++)
        {
            yield return Wait.Seconds(0.05f);
            if (!MakeMonster(rows[i], posList[i], affixTypeList[i])) afraid.Add(rows[i].actorName);
        }
        if (afraid.Count == 0) yield break;
        CommonTooltip.Instance?.ShowNews(string.Format(Localization.Get("at_guards_afraid"), string.Join(", ", afraid)), SecondsToTell);
    }

    /// <summary>False for a guard that what the hero carries has turned to stone.</summary>
    private static bool MakeMonster(MonsterAttrClone row, Vector2 pos, MonsterAffixType power)
    {
        var guard = MonsterFactory.GenerateMonsterInst(row, pos, MonsterSizeType.eMedium);
        guard.isBossSubMonster = true;
        if (Banes.TryGetValue(guard.monsterType, out var bane) && GameData.condsMap.GetValueOrDefault(bane))
        {
            guard.isPetrochemicalCanReset = false;
            guard.AddDebuffState(ActorDebuffState.ePetrochemical, true);
            return false;
        }
        if (MonsterAffixTemplete.GetAffixByType(power) is { } affix) guard.affixList.Add(affix);
        return true;
    }
}
