namespace Gorvath;

public sealed class MBurningingSkill : MWoundSkillBase
{
    protected override void Hit(int damage) => target.BeMagicalAttacked(damage, MagicType.eFire, false, true);
}
