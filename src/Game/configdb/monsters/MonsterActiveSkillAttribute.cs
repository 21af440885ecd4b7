namespace Gorvath;

public sealed class MonsterActiveSkillAttribute : SkillBaseAttribute
{
    public MonsterActiveSkillType skillType;
    public string triggerDetail = "active trigger";
    public float triggerRate;
    public int maxCount = 1;
    public string specialSpriteName = "";

    /// <summary>Higher up its monsters have not learned it yet.</summary>
    public int minFloor;
}
