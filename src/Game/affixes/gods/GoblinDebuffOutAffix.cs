namespace Gorvath;

/// <summary>Takes coins from the hero, once; none when he has not got that many.</summary>
public sealed class GoblinDebuffOutAffix : GodAffixBase
{
    protected override void Apply(int sign)
    {
        if (sign > 0 && target is Hero hero) hero.PickUpCoin(Amount, true);
    }
}
