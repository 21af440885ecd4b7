namespace Gorvath;

/// <summary>Clear the floor: the player chooses a reward, or the way to the boss opens.</summary>
public sealed class KillAllMonsterTask : RandomTask
{
    private const int ScoreBonus = 10;

    public static bool isCompleted;

    private readonly int floor = GameData.GetCurrentLevel();

    public override void Begin()
    {
        base.Begin();
        isCompleted = false;
        GameData.SetCondState(QuestEventCondType.eIsLevelCleared, false);
    }

    public override bool IsDone() => GameData.curLvlKilledMonsterCount == GameData.curLvlMonsterCount;

    public override void OnStepCount() => CheckBossEntry();

    public override void OnMonsterPetrified() => CheckBossEntry();

    public override void OnMonsterDied(MonsterBase monster)
    {
        CheckBossEntry();
        if (!IsDone()) return;
        isCompleted = true;
        GameData.SetCondState(QuestEventCondType.eIsLevelCleared, true);
        DataStatistics.data.extraBonus += ScoreBonus;
        if (SpecialSceneManager.curSpecialScene is { type: SpecialSceneType.eWitch }) SteamWork.UnlockAchievement(AchType.eACH52);
        if (GameData.IsPreBossScene()) return;
        GameData.EventWork();
        CommonTooltip.Instance?.ShowDungeonReward(true, GameData.GenerateBonusList());
    }

    /// <summary>A change of floor asks nothing here: the counters are still those of the old one.</summary>
    public void CheckBossEntry()
    {
        if (IsOnFloor && floor == GameData.GetCurrentLevel() && GameData.IsPreBossScene() && Left <= 0) SkillFxManager.ShowBossEntry();
    }
}
