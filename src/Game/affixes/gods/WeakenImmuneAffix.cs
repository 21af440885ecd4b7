/*
 * Hands eWeakenImmune and the sign to Hold; Amount plays no part.
 */
namespace Gorvath;

public sealed class WeakenImmuneAffix : GodAffixBase
{
    protected override void Apply(int sign) => Hold(ActorBuffState.eWeakenImmune, sign);
}
