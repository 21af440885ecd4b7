namespace Gorvath;

/// <summary>All other props become souls.</summary>
public sealed class Prop2SoulSkill : HeroPropSkill
{
    private static IEnumerable<PropUI> Shown => PropUIManager.Slots.Where(static slot => slot.Owner.IsActive);

    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        if (Shown.Count() >= 2) return true;
        tips = Localization.Get("ppc_clone_prop");
        return false;
    }

    protected override void Work(Hero hero)
    {
        int souls = 0;
        foreach (var slot in Shown.Where(slot => slot != btnObj).ToArray())
        {
            souls += slot.propAttr?.soulCost ?? 0;
            SkillFxManager.ShowProp2SoulSkill(slot.propIndex);
            slot.Owner.SetActive(false);
        }
        if (souls > 0) MagicBltUI.IncreaseVal(souls);
    }
}
