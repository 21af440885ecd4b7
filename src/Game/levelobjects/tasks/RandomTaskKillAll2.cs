namespace Gorvath;

/// <summary>The god of revenge wants everybody dead before the hero goes on.</summary>
public sealed class RandomTaskKillAll2 : RandomTask
{
    private const float Half = 0.5f;
    private const int Souls = 20;

    public override void Begin()
    {
        ShowLeft();
        base.Begin();
    }

    public override bool IsDone() => GameData.curLvlKilledMonsterCount == GameData.curLvlMonsterCount;

    public override void OnMonsterDied(MonsterBase monster)
    {
        ShowLeft();
        if (!IsDone()) return;
        Hero.GetCurHero()?.RestoreHp(Half);
        Toast("at_kill_all_monster");
    }

    public override void OnLoadedNewLevel()
    {
        if (IsDone()) return;
        Hero.GetCurHero()?.LoseHp(Half);
        MagicBltUI.DecreaseVal(Souls);
        Toast("at_task_not_complete_punish");
    }

    private static void ShowLeft() => UpdateTips(string.Format(Localization.Get("at_left_monster_count"), GameData.curLvlMonsterCount - GameData.curLvlKilledMonsterCount));

    private static void Toast(string key) => CommonTooltip.Instance?.ShowToast(Localization.Get(key), 3, false);
}
