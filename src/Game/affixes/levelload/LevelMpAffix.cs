/*
 * Restores magic by affectVal passed through Rates.Up; a missing target is skipped without an
 * error.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Each floor begins with some mana.</summary>
public sealed class LevelMpAffix : LevelLoadAffixBase
{
    public LevelMpAffix() => isTargetSelf = true;

    public override bool AutoWork()
    {
        target.OrNone()?.RestoreMagic(Rates.Up(affectVal));
        return true;
    }
}
