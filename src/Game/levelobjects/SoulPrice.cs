namespace Gorvath;

/// <summary>What things on cells ask before they work: some souls.</summary>
public static class SoulPrice
{
    /// <param name="detail">What it does.</param>
    /// <param name="target">Its <c>OnHintButtonClick</c> gets the answer: 0 to pay.</param>
    public static void Ask(int cost, string detail, GridBase target) => CommonTooltip.Instance?.ShowHintTip(
        true, Localization.Get("cm_tip"), string.Format(Localization.Get("at_pillars_use_tip"), cost, detail), Localization.Get("cm_confirm"), Localization.Get("cm_cancel"), target);

    /// <summary>False when the bottle holds less; the player is told.</summary>
    public static bool Pay(int cost, GridBase target)
    {
        if (MagicBltUI.MagicVal < cost)
        {
            UI.Refuse(target.Owner);
            CommonTooltip.Instance?.ShowToast(Localization.Get("at_not_enough_soul"), 3, false);
            return false;
        }
        MagicBltUI.DecreaseVal(cost);
        return true;
    }
}
