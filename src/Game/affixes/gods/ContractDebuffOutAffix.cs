namespace Gorvath;

public sealed class ContractDebuffOutAffix : GodAffixBase
{
    protected override void Apply(int sign) => Enhance(new() { strength = sign * Amount, dex = sign * Amount, intelligence = sign * Amount, stamina = sign * Amount });
}
