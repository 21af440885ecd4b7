/*
 * Puts sign times Amount on magic alone, so opposite signs pass opposite values.
 */
namespace Gorvath;

public sealed class MagicDebuffAffix : GodAffixBase
{
    protected override void Apply(int sign) => Enhance(new() { magic = sign * Amount });
}
