namespace Gorvath;

/// <summary>Skills cost more, and all props are gone.</summary>
public sealed class DesolationDebuffAffix : GodAffixBase
{
    protected override void Apply(int sign)
    {
        Hero.skillCostBuff += sign;
        if (sign > 0) PropUIManager.LoseAllProp();
    }
}
