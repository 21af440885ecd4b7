namespace Gorvath;

/// <summary>One line of the monster tooltip.</summary>
public sealed class CommonTooltipMonsterSkillAttribute
{
    public string name = "";
    public string detail = "";
}
