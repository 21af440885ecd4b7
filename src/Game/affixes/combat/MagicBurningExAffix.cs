namespace Gorvath;

/// <summary>A monster whose blows take mana besides life.</summary>
public sealed class MagicBurningExAffix : ManaThiefAffixBase
{
    protected override int Loot => Amount;
}
