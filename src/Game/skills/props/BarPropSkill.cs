namespace Gorvath;

/// <summary>Works with the other props on the bar, so there must be one.</summary>
public abstract class BarPropSkill : HeroPropSkill
{
    protected static List<PropUI> Shown => [.. PropUIManager.Slots.Where(static slot => slot.Owner.IsActive)];

    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        if (Shown.Count >= 2) return true;
        tips = Localization.Get("ppc_clone_prop");
        return false;
    }
}
