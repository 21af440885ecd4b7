namespace Gorvath;

/// <summary>A goal on the present floor. It leaves the list as soon as it is done.</summary>
public abstract class RandomTask
{
    /// <summary>Who dies or turns to stone in a side level has no part in it.</summary>
    protected static bool IsOnFloor => GameData.curSceneType == SceneType.eMain;

    /// <summary>Who must still die on the floor. Stone counts as dead: nobody can kill it.</summary>
    protected static int Left =>
        GameData.curLvlMonsterCount - GameData.curLvlKilledMonsterCount - (IsOnFloor ? GameData.GetPetrochemicalMonsterCount() : 0);

    public virtual void Begin() => AddTask();

    public virtual bool IsDone() => true;

    public virtual void OnStepCount() { }

    public virtual void OnMonsterDied(MonsterBase monster) { }

    public virtual void OnMonsterPetrified() { }

    public virtual void OnLoadNewLevel() { }

    /// <summary>The counters still tell of the floor that was left.</summary>
    public virtual void OnLoadedNewLevel() { }

    /// <summary>The hero's line of hints.</summary>
    public static void UpdateTips(string tip)
    {
        if (Hero.GetCurHero() is { } hero) hero.tipsLabel.Text = tip;
    }

    public static void SendStepCount() => Send(static task => task.OnStepCount());

    public static void SendMonsterBeDied(MonsterBase monster) => Send(task => task.OnMonsterDied(monster));

    public static void SendMonsterPetrochemical(MonsterBase monster) => Send(static task => task.OnMonsterPetrified());

    public static void SendLoadNewLevel() => Send(static task => task.OnLoadNewLevel());

    public static void SendLoadedNewLevel() => Send(static task => task.OnLoadedNewLevel());

    public void RemoveSelf() => GameData.randomTaskList.Remove(this);

    protected void AddTask()
    {
        if (!GameData.randomTaskList.Contains(this)) GameData.randomTaskList.Add(this);
    }

    protected static void Toast(string key) => CommonTooltip.Instance?.ShowNews(Localization.Get(key), 3);

    private static void Send(Action<RandomTask> tell)
    {
        foreach (var task in GameData.randomTaskList.ToArray())
        {
            tell(task);
            if (task.IsDone()) task.RemoveSelf();
        }
    }
}
