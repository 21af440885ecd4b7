namespace Gorvath;

/// <summary>Thickens the monster's skin once it has bled.</summary>
public sealed class MonsterMgSkill : MonsterSkillBySkillBase
{
    private const float Hurt = 0.8f;

    public override void GenerateSkill() => skill = new MMgSkill();

    public override bool CheckTriggerState() => owner!.HpRate <= Hurt;
}
