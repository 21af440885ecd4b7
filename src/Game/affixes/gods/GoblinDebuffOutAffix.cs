namespace Gorvath;

/// <summary>Coins, once; nothing when the hero has not got that many.</summary>
public sealed class GoblinDebuffOutAffix : GodAffixBase
{
    protected override void Apply(int sign)
    {
        if (sign > 0 && target is Hero hero) hero.PickUpCoin(Amount, true);
    }
}
