/*
 * Shifts all four attributes by the same Amount, and back when it ends.
 */
namespace Gorvath;

public sealed class ContractDebuffOutAffix : GodAffixBase
{
    protected override void Apply(int sign)
    {
        int change = sign * Amount;
        Enhance(new() { strength = change, dex = change, intelligence = change, stamina = change });
    }
}
