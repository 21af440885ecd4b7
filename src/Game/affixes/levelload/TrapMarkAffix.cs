namespace Gorvath;

/// <summary>Shows where the traps are, on the present floor and on each that follows.</summary>
public sealed class TrapMarkAffix : LevelLoadAffixBase
{
    public TrapMarkAffix() => isTargetSelf = true;

    public static void ShowTrap() => HelpBehavior.GetInstance()?.ShowAllTrap();

    public override bool Init() => AutoWork();

    public override bool AutoWork()
    {
        ShowTrap();
        return true;
    }
}
