/*
 * Hurts its bearer with a physical hit, without beat-back or sound, whenever the base calls Hit.
 */
namespace Gorvath;

public sealed class BleedingSkill() : WoundSkillBase(ActorDebuffState.eBleed)
{
    protected override void Hit() => target.BePhysicalAttacked(Damage, isBeatBack: false, needSound: false);
}
