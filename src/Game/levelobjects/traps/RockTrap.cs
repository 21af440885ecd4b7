namespace Gorvath;

/// <summary>Falling stones, and no way over them.</summary>
public sealed class RockTrap : TrapBase
{
    public RockTrap() => isUpdateGrid = false;

    protected override void Strike(Hero hero)
    {
        Stab(hero);
        AudioManager.GetInstance()?.PlayFallStone();
    }
}
