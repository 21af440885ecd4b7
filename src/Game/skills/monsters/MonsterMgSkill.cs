namespace Gorvath;

/// <summary>The monster takes less damage once it is wounded.</summary>
public sealed class MonsterMgSkill : MonsterSkillBySkillBase
{
    private const float Hurt = 0.8f;

    public override void GenerateSkill() => skill = new MMgSkill();

    public override bool CheckTriggerState() => owner!.HpRate <= Hurt;
}
