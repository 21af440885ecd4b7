/*
 * Shifts intelligence and strength by Amount, and back when it ends.
 */
namespace Gorvath;

public sealed class CombateDebuffOutAffix : GodAffixBase
{
    protected override void Apply(int sign) => Enhance(new() { intelligence = sign * Amount, strength = sign * Amount });
}
