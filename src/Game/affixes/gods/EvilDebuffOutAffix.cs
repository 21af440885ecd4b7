/*
 * Shifts the hero's hp attribute by Amount until it ends.
 */
namespace Gorvath;

public sealed class EvilDebuffOutAffix : GodAffixBase
{
    protected override void Apply(int sign) => Enhance(new() { hp = sign * Amount });
}
