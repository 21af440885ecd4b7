/*
 * Puts the signed Amount on stamina, where RockDebuffAffix raises takeDmgAllDebuff instead.
 */
namespace Gorvath;

public sealed class RockDebuffOutAffix : GodAffixBase
{
    protected override void Apply(int sign) => Enhance(new() { stamina = sign * Amount });
}
