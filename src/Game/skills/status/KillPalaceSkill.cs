namespace Gorvath;

/// <summary>The hero strikes harder until he leaves the floor.</summary>
public sealed class KillPalaceSkill : MRateSkillBase
{
    private const int Endless = 99999;

    public KillPalaceSkill()
    {
        isClearByLevel = true;
        attr = new SkillBaseAttribute { skillName = nameof(KillPalaceSkill), round = Endless };
    }

    protected override BaseExtAttribute Change => new() { atkRate = 0.2f };

    protected override Actor? Bearer => target as Hero;

    public override bool Init()
    {
        if (!base.Init()) return false;
        DoWork();
        return true;
    }

    /// <summary>Not even his death ends it: somebody may bring him back.</summary>
    public override bool CheckWork() => !isUsed || currentRound > 0;
}
