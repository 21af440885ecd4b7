namespace Gorvath;

/// <summary>A larger or smaller soul bottle.</summary>
public abstract class BottleAffixBase : GodAffixBase
{
    protected override void Apply(int sign) => MagicBltUI.IncMaxLvl(sign * Amount);
}
