namespace Gorvath;

/// <summary>Everything hurts the hero more.</summary>
public sealed class RockDebuffAffix : GodAffixBase
{
    protected override void Apply(int sign)
    {
        if (target is Hero hero) hero.takeDmgAllDebuff += sign * Amount;
    }
}
