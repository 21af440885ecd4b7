namespace Gorvath;

/// <summary>A skill that a hero has or can learn.</summary>
public sealed partial class HeroSkillAttribute : SkillBaseAttribute
{
    public SkillType skillType;
    public int learnCost;
}
