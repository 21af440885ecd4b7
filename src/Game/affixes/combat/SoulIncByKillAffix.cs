/*
 * Adds Amount to the soul bottle per kill, but only for monsters with a soul.
 */
namespace Gorvath;

public sealed class SoulIncByKillAffix : KillAffixBase
{
    protected override bool NeedsSoul => true;

    protected override void Reward() => MagicBltUI.IncreaseVal(Amount);
}
