namespace Gorvath;

/// <summary>Each floor begins with a rest: a point for every kill since the last one, and a tenth of the hit points.</summary>
public sealed class HeroLifeRestoreSkill : HeroFloorSkillBase
{
    private const float Share = 0.1f;

    /// <summary>Counts for every hero.</summary>
    public static int killCount;

    static HeroLifeRestoreSkill() => GameData.onResetAllData += static () => killCount = 0;

    protected override void Work()
    {
        target.RestoreHp(killCount + Rates.ShareUp(target.MaxHp, Share));
        killCount = 0;
    }
}
