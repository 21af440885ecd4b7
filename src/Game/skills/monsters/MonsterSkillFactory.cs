namespace Gorvath;

public static class MonsterSkillFactory
{
    /// <summary>No monster has a skill yet.</summary>
    public static MonsterSkillBase? GenerateByType(MonsterActiveSkillType type) => null;
}
