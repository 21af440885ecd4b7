/*
 * On a kill, a successful roll restores life by the rate affectVal.
 */
namespace Gorvath;

public sealed class HpIncRateByKillAffix : KillAffixBase
{
    protected override void Reward()
    {
        if (Roll()) owner.RestoreHp(affectVal);
    }
}
