namespace Gorvath;

/// <summary>What things on cells ask before they work: some souls.</summary>
public static class SoulPrice
{
    /// <param name="detail">What it does.</param>
    public static void Ask(int cost, string detail, IHintTarget target) =>
        CommonTooltip.Instance?.Ask(string.Format(Localization.Get("at_pillars_use_tip"), cost, detail), target);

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
