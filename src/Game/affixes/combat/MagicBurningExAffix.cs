namespace Gorvath;

/// <summary>Mana besides life.</summary>
public sealed class MagicBurningExAffix : ManaThiefAffixBase
{
    protected override int Loot => Amount;
}
