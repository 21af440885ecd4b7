namespace Gorvath;

public partial class SkillBaseAttribute
{
    public string GetSkillCost() => string.Format(Localization.Get("at_cost_mana"), mpCost + Hero.skillCostBuff);
}
