namespace Gorvath;

/// <summary>The hero gets stronger at once, and rises no more levels.</summary>
public sealed class ContractBuffAffix : GodAffixBase
{
    private const int Strong = 5;

    protected override void Apply(int sign)
    {
        int more = sign * Strong;
        Enhance(new() { strength = more, dex = more, intelligence = more, stamina = more });
        if (target is Hero hero) hero.isCanUpgrade = sign < 0;
    }
}
