using Gorvath.Engine;

namespace Gorvath;

/// <summary>A shop with goods of its own. The town keeps them until a run has ended, or somebody pays for others.</summary>
public abstract class StockedShopPanel : ShopPanel
{
    private const int refreshCost = 200;

    public required UIButton refreshBtn;
    public required Label refreshMoneyLabel;

    /// <summary>The preferences that hold the goods of the town.</summary>
    public static IEnumerable<string> TownKeys => [.. BackpackEquipShopPanel.Keys, .. BackpackPropShopPanel.Keys];

    /// <summary>All shops of the town have new goods next time.</summary>
    public static void RenewTown()
    {
        BackpackEquipShopPanel.SetRefresh(1);
        BackpackPropShopPanel.SetRefresh(1);
    }

    public override void Init()
    {
        Owner.Position = BesideTip;
        Owner.SetActive(true);
        refreshMoneyLabel.Text = $"{refreshCost}";
        refreshBtn.Owner.SetActive(IsTown);
    }

    public void CheckRefreshCoinEnough()
    {
        refreshBtn.IsUsable = Gold >= refreshCost;
        refreshMoneyLabel.Look = refreshMoneyLabel.Look with { Color = refreshBtn.IsUsable ? UI.Money : UI.Worse };
    }

    public void OnRefreshClick()
    {
        if (Gold < refreshCost)
        {
            Refuse();
            return;
        }
        Pay(refreshCost);
        Renew();
        Owner.Need<Newcomer>().Begin(); // to a hand that clicks twice it is another shop
    }

    /// <summary>Other goods, at once.</summary>
    protected abstract void Renew();

    /// <summary>Some of the candidates, each once.</summary>
    /// <param name="keep">Keeps an offer of the town, at its place.</param>
    protected static List<T?> Draw<T>(List<T> candidates, int places, Action<int, T> keep) where T : class
    {
        var offers = new List<T?>();
        while (offers.Count < places && candidates.Count > 0)
        {
            var one = Chance.Rules.Pick(candidates);
            candidates.Remove(one);
            if (IsTown) keep(offers.Count, one);
            offers.Add(one);
        }
        if (IsTown) SteamWork.SaveSoon(); // or ending the program brings others
        return offers;
    }
}
