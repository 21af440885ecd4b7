namespace Gorvath;

/// <summary>Washes curses and poison off, and keeps them off for some rounds.</summary>
public sealed class HolyWaterSkill : GuardPropSkill<DebuffAntiSkill>
{
    protected override bool IsOfUse(Hero hero) => base.IsOfUse(hero) || CurseAffix.curseVal != 0 || EtchAffix.etchVal != 0 || WeakenAffix.weakenVal != 0;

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
