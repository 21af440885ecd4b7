/*
 * Heals by affectVal passed through Rates.Up, where HpRestoreAffix uses Amount; a missing target
 * is skipped.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Each floor begins with some healing.</summary>
public sealed class LevelHpAffix : LevelLoadAffixBase
{
    public LevelHpAffix() => isTargetSelf = true;

    public override bool AutoWork()
    {
        target.OrNone()?.RestoreHp(Rates.Up(affectVal));
        return true;
    }
}
