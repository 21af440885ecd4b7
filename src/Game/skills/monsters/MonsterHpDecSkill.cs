namespace Gorvath;

/// <summary>Blows that tear off a share of what life is left.</summary>
public sealed class MonsterHpDecSkill : MonsterSkillByAffixBase
{
    public override void GenerateAffix() => affixSkill = new HpDecAffix();
}
