using Gorvath.Engine;

namespace Gorvath;

/// <summary>Each floor begins with a share of the hit points for every kill since the last one.</summary>
public sealed class HeroLifeRestoreByRateSkill : LevelLoadAffixBase
{
    private const float ShareByKill = 0.005f;

    /// <summary>Counts for every hero.</summary>
    public static int killCount;

    static HeroLifeRestoreByRateSkill() => GameData.onResetAllData += static () => killCount = 0;

    public HeroLifeRestoreByRateSkill() => isTargetSelf = true;

    public override bool AutoWork()
    {
        if (killCount > 0) target.OrNone()?.RestoreHp(killCount * ShareByKill);
        killCount = 0;
        return true;
    }
}
