namespace Gorvath;

/// <summary>Washes curses and poison off, and keeps them off for some rounds.</summary>
public sealed class HolyWaterSkill : GuardPropSkill<DebuffAntiSkill>
{
    protected override void Work(Hero hero)
    {
        base.Work(hero);
        CurseAffix.Cleaner();
        EtchAffix.Cleaner();
        WeakenAffix.Cleaner();
        MPosionSkill.ForceUninit();
        SkillFxManager.ShowHolyWaterFx();
    }
}
