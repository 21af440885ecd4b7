namespace Gorvath;

/// <summary>Each floor is to be cleared: see <see cref="RandomTaskKillAll2"/>. The first task comes with the blessing.</summary>
public sealed class RevengeBuffAffix : LevelLoadAffixBase
{
    private RandomTaskKillAll2? task;

    public RevengeBuffAffix() => isTargetSelf = true;

    public override bool Init() => AutoWork();

    public override void UnInit()
    {
        base.UnInit();
        task?.RemoveSelf();
        RandomTask.UpdateTips(""); // nobody counts any more
    }

    public override bool AutoWork()
    {
        if (GameData.isBossBattle) return false;
        task?.RemoveSelf(); // who was between the doors when the program ended has his blessing back before his floor begins
        task = new RandomTaskKillAll2();
        task.Begin();
        return true;
    }
}
