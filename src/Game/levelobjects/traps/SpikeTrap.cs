/*
 * Stabs the hero through TrapBase.Stab, then plays the trap sound.
 */
namespace Gorvath;

public sealed class SpikeTrap : TrapBase
{
    protected override void Strike(Hero hero)
    {
        Stab(hero);
        AudioManager.GetInstance()?.PlayTrapSound();
    }
}
