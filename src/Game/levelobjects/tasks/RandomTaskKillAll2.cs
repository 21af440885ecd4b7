namespace Gorvath;

/// <summary>The god of revenge wants everybody dead before the hero goes on.</summary>
public sealed class RandomTaskKillAll2 : RandomTaskKillAll
{
    private const float Half = 0.5f;
    private const int Souls = 20;

    private readonly int floor = GameData.GetCurrentLevel();

    protected override float Reward => Half;

    /// <summary>Whom an altar has brought back has not gone on.</summary>
    public override void OnLoadedNewLevel()
    {
        if (IsDone() || GameData.GetCurrentLevel() <= floor) return;
        Hero.GetCurHero()?.LoseHpEx(Half, 1);
        MagicBltUI.DecreaseVal(Souls);
        Toast("at_task_not_complete_punish");
    }
}
