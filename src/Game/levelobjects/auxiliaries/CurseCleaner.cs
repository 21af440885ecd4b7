namespace Gorvath;

/// <summary>Gives back the hit points that curses have taken.</summary>
public sealed class CurseCleaner : AuxiliaryBase
{
    protected override void Work(Hero hero)
    {
        CurseAffix.Cleaner();
        AudioManager.GetInstance()?.PlayCurseCleannerUse();
    }
}
