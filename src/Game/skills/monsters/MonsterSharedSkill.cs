namespace Gorvath;

/// <summary>Casts an effect that all monsters of its kind share, after a blow.</summary>
public abstract class MonsterSharedSkill<T> : MonsterSkillBySkillBase where T : MonsterSkillImpBase, new()
{
    protected MonsterSharedSkill() => isNeedAtk = true;

    public override void GenerateSkill() => skill = MonsterSkillImpBase.AddInst<T>(attr.skillType);
}
