/*
 * Puts the same signed Amount on both magic and intelligence.
 */
namespace Gorvath;

public sealed class MagicDebuffOutAffix : GodAffixBase
{
    protected override void Apply(int sign) => Enhance(new() { magic = sign * Amount, intelligence = sign * Amount });
}
