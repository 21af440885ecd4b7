namespace Gorvath;

/// <summary>Also for those who leave no soul.</summary>
public sealed class MbIncByKillAffix : KillAffixBase
{
    protected override void Reward() => MagicBltUI.IncreaseVal(Amount);
}
