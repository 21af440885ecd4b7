namespace Gorvath;

/// <summary>Leaves the hero one hit point and no souls.</summary>
public sealed class CombateDebuffAffix : GodAffixBase
{
    protected override void Apply(int sign)
    {
        if (sign < 0) return;
        owner.LoseHpEx(1f, 1);
        MagicBltUI.DecreaseVal(MagicBltUI.MagicVal);
    }
}
