namespace Gorvath;

/// <summary>The hero's magic hurts more, and so do weapons that hit him.</summary>
public sealed class MagicBuffAffix : GodAffixBase
{
    protected override void Apply(int sign)
    {
        if (target is not Hero hero) return;
        hero.dmgMagBuff += sign * Amount;
        hero.takeDmgPhyDeuff += sign * Amount;
    }
}
