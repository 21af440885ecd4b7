/*
 * On a kill, a successful roll restores Amount of life, soul or not.
 */
namespace Gorvath;

public sealed class HpRestoreByKillAffix : KillAffixBase
{
    protected override void Reward()
    {
        if (Roll()) owner.RestoreHp(Amount);
    }
}
