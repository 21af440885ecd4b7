/*
 * Restores Amount of mana per kill, but only for monsters with a soul.
 */
namespace Gorvath;

public sealed class MpIncByKillAffix : KillAffixBase
{
    protected override bool NeedsSoul => true;

    protected override void Reward() => owner.RestoreMagic(Amount);
}
