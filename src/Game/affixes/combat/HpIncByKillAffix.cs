/*
 * Restores Amount of life per kill, but only for monsters with a soul.
 */
namespace Gorvath;

public sealed class HpIncByKillAffix : KillAffixBase
{
    protected override bool NeedsSoul => true;

    protected override void Reward() => owner.RestoreHp(Amount);
}
