namespace Gorvath;

/// <summary>Everybody on the floor must die, and the hero is whole again.</summary>
public class RandomTaskKillAll : RandomTask
{
    /// <summary>What it heals, of all his hit points.</summary>
    protected virtual float Reward => 1;

    public override void Begin()
    {
        ShowLeft();
        if (!IsDone()) base.Begin();
    }

    public override bool IsDone() => Left <= 0;

    public override void OnMonsterDied(MonsterBase monster) => Count();

    public override void OnMonsterPetrified() => Count();

    private static void ShowLeft() => UpdateTips(string.Format(Localization.Get("at_left_monster_count"), Left));

    private void Count()
    {
        if (!IsOnFloor) return;
        ShowLeft();
        if (!IsDone()) return;
        Hero.GetCurHero()?.RestoreHp(Reward);
        Toast("at_kill_all_monster");
    }
}
