using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>What he does while a shop is open: sells what he won't wear, and buys what helps.</summary>
/// <param name="savings">Gold that he does not touch: perks last longer than anything that is bought for one run.</param>
internal sealed class Trade(Hand hand, int savings)
{
    private int Budget => Sight.Gold - savings;

    /// <summary>True when he has bought something.</summary>
    public bool Visit()
    {
        World.Run(0.3f);
        var shop = BackpackInit.Instance.type;
        if (shop is BackpackType.eEquipShop or BackpackType.ePropShop) SellAll();
        bool hasBought = shop switch
        {
            BackpackType.eEquipShop => BuyItem(),
            BackpackType.ePropShop => BuyProps(),
            BackpackType.eSkillShop => BuySkill(),
            BackpackType.eTatoo => Panel<BackpackTatooPanel>(BackpackInit.tatooPanel) is { upgradeBtn: { IsUsable: true, Owner.IsShown: true } next }
                && hand.Click(next.Owner),
            _ => false,
        };
        BackpackInit.CloseIfOpen();
        World.Run(0.1f);
        return hasBought;
    }

    private static bool IsWaste(BackpackItemSlot slot) => slot.attr is { } item && !Worth.IsBetter(item);

    private void SellAll()
    {
        foreach (var slot in BackpackInit.Instance.itemSlotList.Where(IsWaste).ToArray()) hand.Click(slot.Owner, Input.RightButton);
    }

    /// <summary>The best that he can pay.</summary>
    private bool BuyItem()
    {
        if (Panel<BackpackEquipShopPanel>(BackpackInit.equipShopPanel) is not { } shop) return false;
        var best = shop.equipSlotList.Where(slot => slot.attr is { } item && BackpackEquipShopPanel.PriceOf(item) <= Budget && Worth.IsBetter(item))
            .MaxBy(static slot => Worth.Of(slot.attr!) - Worth.OfWorn(slot.attr!));
        return best != null && hand.Click(best.Owner) && hand.Click("cm_bag_buy");
    }

    /// <summary>Only while they are cheap for him: they cost more with each one, for good.</summary>
    private bool BuyProps()
    {
        if (Panel<BackpackPropShopPanel>(BackpackInit.propShopPanel) is not { } shop) return false;
        bool hasBought = false;
        var wanted = shop.saleList.Where(static slot => slot.propAttr is { } prop && Purposes.Of(prop.type) is not (Purpose.Never or Purpose.Now));
        foreach (var slot in wanted.ToArray())
        {
            if (PropUIManager.GetPropSlot() is null || BackpackPropShopPanel.PriceOf(slot.propAttr!) > Budget / 4) continue;
            hasBought |= hand.Click(slot.Owner) && hand.Click("cm_bag_buy");
        }
        return hasBought;
    }

    private bool BuySkill()
    {
        if (SkillUI.GetUsableSlot() is null || Panel<BackpackSkillShopPanel>(BackpackInit.skillShop) is not { } shop) return false;
        var best = shop.saleList.Where(button => button.Attr is { } skill && skill.IsCanBeLearned()
                && BackpackSkillShopPanel.PriceOf(skill) <= Budget && Purposes.Of(skill) != Purpose.Never)
            .MaxBy(static button => button.Attr!.learnCost);
        return best != null && hand.Click(best.Owner) && hand.Click("cm_shop_learn");
    }

    private static T? Panel<T>(string path) where T : QVXPanel => QVXPanel.GetPanel<T>(path);
}
