/*
 * Deals the wound's damage as physical; MWoundSkillBase decides when and how much.
 */
namespace Gorvath;

public sealed class MBleedingSkill : MWoundSkillBase
{
    protected override void Hit(int damage) => target.BePhysicalAttacked(damage, isBeatBack: false, needSound: true);
}
