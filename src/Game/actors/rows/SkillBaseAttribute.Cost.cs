namespace Gorvath;

public partial class SkillBaseAttribute
{
    /// <summary>With what makes skills dearer. Blows and props that work as skills do cost no mana, whatever happens.</summary>
    public int FullCost => mpCost == 0 ? 0 : Math.Max(mpCost + Hero.skillCostBuff, 0);

    public string GetSkillCost() => string.Format(Localization.Get("at_cost_mana"), FullCost);
}
