namespace Gorvath;

/// <summary>The god of revenge wants everybody dead before the hero goes on.</summary>
public sealed class RandomTaskKillAll2 : RandomTaskKillAll
{
    private const float Half = 0.5f;
    private const int Souls = 20;

    protected override float Reward => Half;

    public override void OnLoadedNewLevel()
    {
        if (IsDone()) return;
        Hero.GetCurHero()?.LoseHp(Half);
        MagicBltUI.DecreaseVal(Souls);
        Toast("at_task_not_complete_punish");
    }
}
