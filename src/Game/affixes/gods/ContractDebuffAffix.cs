/*
 * Shifts the experience rate by affectVal until it ends.
 */
namespace Gorvath;

public sealed class ContractDebuffAffix : GodAffixBase
{
    protected override void Apply(int sign) => Enhance(new() { extAttr = { expRate = sign * affectVal } });
}
