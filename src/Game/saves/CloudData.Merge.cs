/*
 * Writes a kept profile back into the preferences and the database. AsyncLoader calls
 * UpdateDBDataFromCloud once the database path is set and before GameData loads, so that the load
 * finds the merged rows. Inside one batch, MergePurse and MergePerks handle the values that need
 * rules of their own; the other lists and maps are written row by row. Keep serves the tables in
 * which a row may have to be added.
 */
using Gorvath.Engine;

namespace Gorvath;

// Giving it back to the game. What the new database no longer has is skipped.
public sealed partial class CloudData
{
    private const int HpPerk = 1, MpPerk = 2; // ids
    private const int HpPerLevel = 10;

    /// <summary>Equipment that is always free.</summary>
    private static readonly int[] FreeEquips = [1, 9, 43, 61];

    /// <summary>The preferences' part.</summary>
    public void UpdateConfigDataFromCloud()
    {
        // A hero missing from the map gets 0, which replaces the count that an earlier profile
        // left.
        foreach (var (hero, key) in BossKills) Preferences.SetInt(key, cgMap.GetValueOrDefault(hero));
        Preferences.SetInt("GamePause", isGamePaused ? 1 : 0);
        Preferences.SetInt("diedLevel", lootLevel);
        Preferences.SetInt("carry_over_shop_lock", isCarryOverUnlock ? 1 : 0);
        Preferences.SetInt("prop_shop_lock", isPropShopUnlock ? 1 : 0);
        Preferences.SetInt("equip_shop_lock", isConquerUnlock ? 1 : 0);
        Preferences.SetString("HeroGift", heroGift is null ? "" : CommonUtils.EncryptData(heroGift.ChangeToString()));
        Preferences.SetString("QVXStash", qvxStash is null ? "" : CommonUtils.EncryptData(qvxStash.ChangeToString()));
        // Without townGoods the stored goods stay as they are. With it, a key that it lacks is
        // deleted, so no goods of another profile survive.
        foreach (string key in townGoods is null ? [] : StockedShopPanel.TownKeys)
        {
            if (townGoods!.TryGetValue(key, out string? kept)) Preferences.SetString(key, kept);
            else Preferences.Delete(key);
        }
        GameData.hasCartoonShowed = isFirstRun;
        GameData.hasTutorialForceShowed = isTutorialComplete || qvxStash != null; // who had died of his first steps was let in without them
    }

    /// <summary>The database's part: all of it, or nothing.</summary>
    public void UpdateDBDataFromCloud()
    {
        PlatformWork.CreateFileByCheck();
        // If a step throws, LoadWork doesn't get to clear isUpdateWork, and the next load that is
        // no change of language merges the profile again.
        DbManagerEx.InBatch(() =>
        {
            MergePurse();
            starList?.ForEach(static row => row.UpdateData());
            MergePerks();
            monsterBook?.ForEach(static row => Keep(row));
            foreach (var (id, isShowed) in hintBookMap) HintAttribute.GetDataById(id)?.UpdateShowState(isShowed);
            foreach (var (id, isShowed) in auxiliaryShowMap) AuxiliaryAttribute.GetDataById(id)?.Change2Showed(isShowed);
            userCarryOverList?.ForEach(static row => row.UpdateData());
            battleScoreList?.ForEach(static row => Keep(row));
            foreach (var (id, isUnlock) in godStateMap) GodAttribute.GetDataById(id)?.Change2Unlock(isUnlock);
            foreach (var (id, isUnlock) in heroUnlockMap) HeroAttrClone.GetDataById(id)?.Change2Unlock(isUnlock);
            foreach (var (id, count) in onceEventMap) EventAttribute.GetDataById(id)?.UpdateAppearCounts(count);
            foreach (var (id, price) in propPriceMap) PropAttribute.GetDataById(id)?.UpdatePrice(price);
            // The listed ids stay free whatever the profile says: a kept price of 300 for id 9 is
            // written as 0.
            foreach (var (id, price) in equipPriceMap) EquipBaseAttribute.GetDataById(id)?.UpdatePrice(FreeEquips.Contains(id) ? 0 : price);
            foreach (var (id, isUnlock) in conquerStateMap)
            {
                if (ConquerAttribute.GetDataById(id) is not { } conquest) continue;
                bool isMode = conquest.type is ConquerType.eInfiniteMode or ConquerType.eDownthrowMode;
                // && binds before ||: what was unlocked stays so, and the two modes also open once
                // CheckGamePass() holds. Any other locked conquest stays locked.
                conquest.Change2Unlock(isUnlock || isMode && CheckGamePass());
            }
        });
    }

    private void MergePurse()
    {
        if (UserPropertyAttribute.GetUserProperty(GameData.talvoId) is { } purse)
        {
            (purse.goldCoins, purse.tokenCoins) = (coins, tokenCoins ?? purse.tokenCoins);
            // A profile without tokenCoins leaves the row's own amount, while goldCoins are
            // replaced in any case.
            purse.UpdateDataToDb();
        }
        int hero = HeroAttrClone.GetDataById(activeHeroId) is null ? (int)HeroType.eSoldier : activeHeroId; // a later version may have more of them
        UserActiveHeroAttribute.UpdateUserActiveHero(GameData.talvoId, hero);
        // Null means that the profile knows no count, and the database keeps its own; 0 is a count
        // and is written.
        if (diedCount is { } deaths) GameData.SetTotalDiedCount(deaths);
        if (arenaLevel is { } arena) UserPlayInfoAttribute.UpdateCurrentArenaLvl(GameData.talvoId, arena);
    }

    /// <summary>Heroes that came with a later version get the hit points and mana that the player had bought before.</summary>
    private void MergePerks()
    {
        int hpLevel = 0, mpLevel = 0;
        foreach (var (id, isUnlock) in carryOverGroupMap)
        {
            if (CarryOverGroupAttribute.GetDataById(id) is not { } perk) continue;
            perk.Change2Unlock(isUnlock);
            // The highest unlocked level counts, whatever the order of the map: with 1 and 2
            // unlocked and 3 locked, it is 2. Both levels must be final before the heroes' rows
            // are filled below.
            if (isUnlock && perk.mainId == HpPerk) hpLevel = Math.Max(hpLevel, perk.level);
            if (isUnlock && perk.mainId == MpPerk) mpLevel = Math.Max(mpLevel, perk.level);
        }
        foreach (var row in heroPlusList ?? [])
        {
            // The range goes by the numbers of the enumeration, so a hero placed between these two
            // is included.
            if (row.heroType is >= HeroType.eDruid and <= HeroType.eCollector)
            {
                // Only a 0 is filled in, so a bonus that the hero has already is kept. Level 3
                // gives 30 hit points, but 3 mana, as mana counts one for a level.
                if (row.hp == 0) row.hp = hpLevel * HpPerLevel;
                if (row.magic == 0) row.magic = mpLevel;
            }
            row.UpdateDataToDb();
        }
    }

    /// <summary>A row that the player has added is missing in a new database.</summary>
    private static void Keep<T>(DbObjectBase<T> row) where T : class, new()
    {
        // False from the update is the sign that no row was there to change.
        if (!row.UpdateDataToDb()) row.InsertDataToDb();
    }
}
