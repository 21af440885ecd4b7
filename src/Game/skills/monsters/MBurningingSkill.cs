/*
 * Deals the wound's damage as fire magic, when MWoundSkillBase calls Hit.
 */
namespace Gorvath;

public sealed class MBurningingSkill : MWoundSkillBase
{
    protected override void Hit(int damage) => target.BeMagicalAttacked(damage, MagicType.eFire, isBeatBack: false, needSound: true);
}
