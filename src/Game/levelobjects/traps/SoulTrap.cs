/*
 * Hands a fixed -2 to CurseAffix, with a ghost sound, whenever TrapBase.OnStarted lets it strike;
 * its sprite is drawn from two.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A ghost that takes hit points for good.</summary>
public sealed class SoulTrap : TrapBase
{
    private const int Curse = -2;

    protected override void OnCreated() => trapSprite.SpriteName = Chance.Looks.Range(0, 2) == 0 ? "trap_soul" : "trap_soul_2";

    protected override void Strike(Hero hero)
    {
        CurseAffix.SetEffect(Curse);
        AudioManager.GetInstance()?.PlayGhostTrapSound();
    }
}
