namespace Gorvath;

/// <summary>A skill of a monster.</summary>
public abstract class MonsterSkillBase : AutoWorkBase
{
    public MonsterActiveSkillAttribute attr = null!;
    public MonsterBase owner = null!;
    public int currentTriggerCount;
}
