/*
 * Heals a hero by attr.val on the first call, and by the smaller share Later in the rounds that
 * follow.
 */
namespace Gorvath;

/// <summary>Heals much at first, then a little in each round.</summary>
public sealed class EquipTreatPlusSkill : SkillBase
{
    private const int Least = 5;
    private const float Later = 0.05f;

    public EquipTreatPlusSkill() => isTargetSelf = isTargetActive = true;

    public override bool DoWork()
    {
        // This branch returns before base.DoWork, so the base does not take part in the first
        // heal.
        if (!isUsed && target is Hero)
        {
            target.RestoreHp(attr.val, Least);
            return isUsed = true;
        }
        if (!base.DoWork()) return false;
        if (target is Hero) target.RestoreHp(Later);
        return true;
    }
}
