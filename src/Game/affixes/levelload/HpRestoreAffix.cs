using Gorvath.Engine;

namespace Gorvath;

/// <summary>Heals when a floor begins.</summary>
public sealed class HpRestoreAffix : LevelLoadAffixBase
{
    private const float Pause = 0.5f;

    public HpRestoreAffix() => isTargetSelf = true;

    public override bool AutoWork()
    {
        target.OrNone()?.Run(Heal());
        return true;
    }

    private IEnumerator<Wait> Heal()
    {
        yield return Wait.Seconds(Pause);
        target.RestoreHp(Amount);
    }
}
