/*
 * Restores Amount of life to the target, and quietly does nothing when there is no target.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Heals when a floor begins.</summary>
public sealed class HpRestoreAffix : LevelLoadAffixBase
{
    public HpRestoreAffix() => isTargetSelf = true;

    public override bool AutoWork()
    {
        target.OrNone()?.RestoreHp(Amount);
        return true;
    }
}
