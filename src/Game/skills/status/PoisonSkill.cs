/*
 * Hurts its bearer with a magical poison hit, with sound but no beat-back, whenever the base calls
 * Hit.
 */
namespace Gorvath;

public sealed class PoisonSkill() : WoundSkillBase(ActorDebuffState.ePoison)
{
    protected override void Hit() => target.BeMagicalAttacked(Damage, MagicType.ePoison, isBeatBack: false, needSound: true);
}
