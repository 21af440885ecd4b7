/*
 * Fills a box by a weighted random walk through treasure classes. SearchTC makes the picks of one
 * class, and Pick turns a roll into nothing, coins, an item or a search of a subclass, which calls
 * SearchTC again. A null rootTc starts a new search and resets the counters that the whole
 * recursion shares, while the record of dropped items lasts until the level is cleared.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What lies in a box: a walk through the tree of treasure classes. TreasureManager.Items.cs makes the items.</summary>
public static partial class TreasureManager
{
    private const float CoinDropRate = 0.5f;

    /// <summary>Each base item drops once a floor in each quality.</summary>
    private static readonly HashSet<(int Id, EquipQuality Quality)> equipIdList = [];

    // Of the present search.
    private static int itemNums, rareNums;

    static TreasureManager() => GameData.onClearByLevel += ClearDropedList;

    public static void ClearDropedList() => equipIdList.Clear();

    public static void SearchTC(MonsterBase monster, int tcId, TreasureBoxAttr box, TreasureClassAttribute? rootTc)
    {
        if (monster.tokenCoins > 0) box.tokenCoins = monster.tokenCoins;
        SearchTC(monster.level, tcId, box, rootTc);
    }

    /// <param name="rootTc">The class that led here; its odds rule the whole tree.</param>
    public static void SearchTC(int monsterLevel, int tcId, TreasureBoxAttr box, TreasureClassAttribute? rootTc)
    {
        if (rootTc is null) itemNums = rareNums = 0;
        if (DataFactory.GetTCById(tcId) is not { } tc) return;
        // Done before the picks are read, so that the parent's picks and odds hold here too.
        if (rootTc != null) (tc.picks, tc.magicBase, tc.rareBase, tc.uniqueBase) = (rootTc.picks, rootTc.magicBase, rootTc.rareBase, rootTc.uniqueBase);
        int total = tc.nodropBase + tc.itemList.Sum(static entry => entry.itemProb);
        // Counts what the whole search has given so far, so a later subclass adds nothing once the
        // picks are used up.
        if (itemNums >= tc.picks || total == 0) return;
        for (int pick = 0; pick < tc.picks; pick++)
        {
            if (Pick(tc, total, monsterLevel, box)) return;
        }
    }

    /// <summary>
    /// At the given rate 1 to 99 coins, as the upper end is excluded; else 0.
    /// </summary>
    public static int CheckCoinDrop() => CommonUtils.CheckRate(CoinDropRate) ? Chance.Rules.Range(1, 100) : 0;

    /// <summary>True when it gave an item: then the search ends.</summary>
    private static bool Pick(TreasureClassAttribute tc, int total, int monsterLevel, TreasureBoxAttr box)
    {
        float nothing = (float)tc.nodropBase / total, roll = Chance.Rules.Fraction();
        Log.Info($"no drop rate => {nothing}");
        if (nothing != 0 && roll <= nothing) return false;
        // Each share leaves out its lower end, so a roll of exactly 0 would hit no entry.
        if (roll == 0) roll = Chance.Rules.Range(0.1f, 1f);
        float start = nothing;
        foreach (var entry in tc.itemList)
        {
            // Shares lie end to end above the one for nothing. With nodropBase 50 and entries of
            // 30 and 20, a roll of 0.6 falls between 0.5 and 0.8 and takes the first.
            float end = MathF.Min(start + (float)entry.itemProb / total, 1);
            if (roll <= start || roll > end)
            {
                start = end;
                continue;
            }
            switch (entry.itemType)
            {
                case TcItemType.eGold:
                    GenerateCoins(entry, box);
                    itemNums++;
                    // Coins count as given but don't end the picks; only equipment does, and only
                    // in its own class.
                    return false;
                case TcItemType.eSubTc:
                    SearchTC(monsterLevel, entry.itemId, box, tc);
                    Log.Info($"drop item nums = {itemNums}");
                    return false;
                case TcItemType.eEquip when GenerateEquip(tc, entry, monsterLevel, box):
                    itemNums++;
                    return true;
            }
        }
        return false;
    }

    private static void GenerateCoins(TCItem item, TreasureBoxAttr box) =>
        box.coinNum += Rates.ShareUp(DataFactory.GetGoldById(item.itemId), 1 + GoldIncAffix.coinIncRate);
}
