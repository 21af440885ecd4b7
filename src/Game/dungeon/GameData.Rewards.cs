/*
 * Draws the rewards for a cleared floor and books what a dead boss unlocks. GenerateBonusList
 * rolls for shops through AddShopByType, which appends to the list it is handed, then perhaps for
 * eMorvane, and fills the rest from a pool. CheckBossRewards turns side levels, hero and conquer
 * into achievements through Unlock, tries to open two further modes, and saves last, when all of
 * it is booked.
 */
using Gorvath.Engine;

namespace Gorvath;

// What a cleared floor and a dead boss give, and what the difficulty pays.
public static partial class GameData
{
    private const int RewardChoices = 3;

    /// <summary>Three rewards to choose from.</summary>
    public static List<BonusAttribute> GenerateBonusList()
    {
        var list = new List<BonusAttribute>();
        if (SkillUI.GetUsableSlot() != null) AddShopByType(ShopType.eSkillShop, BonusType.eSkillShop, list, 0.5f);
        AddShopByType(ShopType.ePropShop, BonusType.ePropShop, list, 0.5f);
        AddShopByType(ShopType.eEquipShop, BonusType.eEquipShop, list, 0.5f);
        // Three shops leave no room, and then this roll is not made.
        if (list.Count < RewardChoices && CommonUtils.CheckRate(0.05f)) list.Add(new BonusAttribute { type = BonusType.eMorvane, val = 1 });
        // Without a hero the list may stay shorter than three, for the pool needs his maxima.
        if (Hero.GetCurHero() is not { } hero) return list;
        List<BonusAttribute> pool =
        [
            new() { type = BonusType.eHp, val = Rates.ShareUp(hero.MaxHp, 0.2f) },
            new() { type = BonusType.eMp, val = Rates.ShareUp(hero.MaxMp, 0.25f) },
            CommonTooltipDungeonReward.Coins,
        ];
        // The pool has three entries, so it lasts even for an empty list. With one shop in, two of
        // the three are picked; a picked one leaves the pool and can't come twice.
        while (list.Count < RewardChoices)
        {
            var bonus = Chance.Rules.Pick(pool);
            pool.Remove(bonus);
            list.Add(bonus);
        }
        return list;
    }

    /// <summary>Offers a shop that is not on the floor yet.</summary>
    public static void AddShopByType(ShopType type, BonusType bonusType, List<BonusAttribute> list, float rate)
    {
        // A shop already on the floor is turned away before the chance is rolled.
        if (NpcManager.generatedShopList.Contains(type) || !CommonUtils.CheckRate(rate)) return;
        if (type == ShopType.ePropShop) BackpackPropShopPanel.isInited = false;
        else if (type == ShopType.eSkillShop) BackpackSkillShopPanel.isInited = false;
        else BackpackEquipShopPanel.isInitialed = false;
        list.Add(new BonusAttribute { type = bonusType });
    }

    /// <summary>The boss is dead.</summary>
    public static void CheckBossRewards()
    {
        // 0 of 0 is not thorough: at least one side level must have been generated.
        bool isThorough = SubScene.generateCounts.Value > 0 && SubScene.generateCounts.Value == SubScene.clearCounts;
        if (gameMode == GameMode.eNormal && isThorough) SteamWork.UnlockAchievement(AchType.eACH83);
        Unlock(Hero.GetCurHero()?.heroType switch
        {
            HeroType.eAdventurer => AchType.eACH13, HeroType.eWitch => AchType.eACH14, HeroType.eVampire => AchType.eACH15, HeroType.eDruid => AchType.eACH84,
            HeroType.ePaladin => AchType.eACH85, HeroType.eCook => AchType.eACH86, HeroType.eDragonMen => AchType.eACH96, HeroType.eSuccubus => AchType.eACH97,
            HeroType.eMorte => AchType.eACH98, HeroType.eCollector => AchType.eACH99, _ => null,
        });
        Unlock(selectedConquer switch
        {
            ConquerType.eLucky => AchType.eACH87, ConquerType.eBanCarryover => AchType.eACH88, ConquerType.eBanAuxiliary => AchType.eACH89,
            ConquerType.eBanGodRef => AchType.eACH90, ConquerType.eBanMagicDrop => AchType.eACH91, ConquerType.eAtkUpAndLifeRefDown => AchType.eACH92,
            _ => null,
        });
        // The single | runs both unlocks; with || a success of the first would skip the second.
        GameOverUI.hasOpenedWays = ConquerManager.UnlockByType(ConquerType.eInfiniteMode) | ConquerManager.UnlockByType(ConquerType.eDownthrowMode);
        SteamWork.SmallSaveCloudData(); // until the run is settled he may have to fight again, and must not keep what he got for it
    }

    /// <summary>
    /// Null means that there is nothing to unlock: no hero, or a hero or conquer that has no
    /// achievement in the tables above.
    /// </summary>
    private static void Unlock(AchType? achievement)
    {
        if (achievement is { } one) SteamWork.UnlockAchievement(one);
    }
}
