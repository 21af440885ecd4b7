namespace Gorvath;

/// <summary>Frees the hero of curses, and gives back the hit points that they have taken.</summary>
public sealed class CurseCleaner : AuxiliaryBase
{
    protected override bool IsOfUse(Hero hero) => CurseAffix.curseVal != 0;

    protected override void Work(Hero hero)
    {
        CurseAffix.Cleaner();
        AudioManager.GetInstance()?.PlayCurseCleannerUse();
    }
}
