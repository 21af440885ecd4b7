/*
 * Holds the eCurseImmune state on the target until it ends.
 */
namespace Gorvath;

public sealed class CurseImmuneAffix : GodAffixBase
{
    protected override void Apply(int sign) => Hold(ActorBuffState.eCurseImmune, sign);
}
