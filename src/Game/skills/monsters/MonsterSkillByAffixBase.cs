namespace Gorvath;

/// <summary>Gives the monster an affix of combat for one turn.</summary>
public abstract class MonsterSkillByAffixBase : MonsterSkillBase
{
    public AffixSkillBase? affixSkill;

    public override bool DoWork()
    {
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
