namespace Gorvath;

/// <summary>Who kills in mortal danger gets half of his life back, once a floor.</summary>
public sealed class HpRestoreExAffix : KillAffixBase
{
    private const float Danger = 0.15f, Share = 0.5f;

    public HpRestoreExAffix() => isClearByLevel = isResetByLevel = true;

    /// <summary>A new floor only arms it again.</summary>
    public override void UnInit()
    {
        if (owner.state == ActorState.eDied) base.UnInit();
        isUsed = false;
    }

    public override void ResetTarget() => isUsed = false;

    protected override void Reward()
    {
        if (isUsed || owner.hpRateByBlow > Danger) return;
        owner.RestoreHp(Share);
        isUsed = true;
    }
}
