namespace Gorvath;

/// <summary>Leaves one hit point and no soul.</summary>
public sealed class CombateDebuffAffix : GodAffixBase
{
    protected override void Apply(int sign)
    {
        if (sign < 0) return;
        owner.LoseHpEx(1f, 1);
        MagicBltUI.DecreaseVal(MagicBltUI.MagicVal);
    }
}
