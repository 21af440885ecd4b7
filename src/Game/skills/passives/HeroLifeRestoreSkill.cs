using Gorvath.Engine;

namespace Gorvath;

/// <summary>Each floor begins with a rest: a point for every kill since the last one, and a tenth of the hit points.</summary>
public sealed class HeroLifeRestoreSkill : LevelLoadAffixBase
{
    private const float Share = 0.1f;

    /// <summary>Counts for every hero.</summary>
    public static int killCount;

    static HeroLifeRestoreSkill() => GameData.onResetAllData += static () => killCount = 0;

    public HeroLifeRestoreSkill() => isTargetSelf = true;

    public override bool AutoWork()
    {
        target.OrNone()?.RestoreHp(killCount + Rates.ShareUp(target.MaxHp, Share));
        killCount = 0;
        return true;
    }
}
