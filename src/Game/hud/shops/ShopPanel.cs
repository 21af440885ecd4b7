using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Base of the windows beside the bag in which gold changes hands: it shows the purse and follows it.</summary>
public abstract class ShopPanel : BackpackSidePanel
{
    /// <summary>Where a shop stands whose items are told in a tip beside it. A narrow screen has just room for two.</summary>
    protected static Vector2 BesideTip => new(GameData.IsIOS169 ? -59 : -91, 0);

    public required Label purse;

    private int shownGold = -1;

    protected static int Gold => GameData.userProperty?.goldCoins ?? 0;

    /// <summary>Its goods stay from visit to visit; those of a floor are gone with it.</summary>
    protected static bool IsTown => GameData.GetCurrentLevel() <= 0;

    /// <summary>Without the statistics of the run, which only count what is spent on the way.</summary>
    protected static void Pay(int price)
    {
        if (GameData.userProperty is { } property) property.goldCoins -= price;
        BackpackInit.Instance.RefreshAttrbuite();
        if (!IsTown) return;
        GameData.StashData(false);
        SteamWork.SaveSoon(); // gold and goods together
    }

    /// <summary>What can be paid now, and what no more.</summary>
    protected virtual void OnGoldChanged() { }

    protected override void OnStep()
    {
        if (shownGold == Gold) return;
        shownGold = Gold;
        purse.Text = $"{Gold}";
        OnGoldChanged();
    }
}
