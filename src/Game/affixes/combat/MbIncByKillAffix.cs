namespace Gorvath;

/// <summary>Each kill adds souls to the bottle, even when the monster leaves none.</summary>
public sealed class MbIncByKillAffix : KillAffixBase
{
    protected override void Reward() => MagicBltUI.IncreaseVal(Amount);
}
