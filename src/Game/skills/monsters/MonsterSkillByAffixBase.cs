namespace Gorvath;

/// <summary>
/// Gives the monster an affix of combat for one blow. A round may be over before the affixes of its blow run, so it stays until it has worked.
/// </summary>
public abstract class MonsterSkillByAffixBase : MonsterSkillBase
{
    public AffixSkillBase? affixSkill;

    public override bool DoWork()
    {
        if (affixSkill is { isUsed: false }) return CheckWork();
        if (isUsed)
        {
            DecTriggerCount();
            affixSkill?.RemoveTarget();
            return false;
        }
        isUsed = true;
        GenerateAffix();
        affixSkill?.SetAffixAttr(GetAffixAttribute());
        affixSkill?.SetOwner(owner!);
        TellName();
        return CheckWork();
    }

    public abstract void GenerateAffix();

    public AffixBaseAttribute GetAffixAttribute() => new() { minVal = attr.val, maxVal = attr.val, triggerRate = attr.triggerRate, round = attr.round };
}
