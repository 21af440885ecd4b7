/*
 * Fills a CloudData from the running game, from database tables and from preferences. A full
 * snapshot runs the database half and then the preferences half on one record, and either half
 * makes a new record when handed null. The small snapshot refreshes an existing record in place
 * and turns into a full one when there is none. Gift codes are added to the record itself and then
 * pass through the small snapshot.
 */
using Gorvath.Engine;

namespace Gorvath;

// Taking it from the game.
public sealed partial class CloudData
{
    /// <summary>
    /// CountBossKills reads a counter only for the heroes listed here, and CheckGamePass looks at
    /// whatever lands in cgMap. A further hero whose wins should count needs a row here.
    /// </summary>
    private static readonly (HeroType Hero, string Key)[] BossKills =
        [(HeroType.eAdventurer, "AdKilledCounts"), (HeroType.eWitch, "WiKilledCounts"), (HeroType.eVampire, "WaKilledCounts")];

    public static CloudData SaveCloudData() => SaveCloudDataOfConfigData(SaveCloudDataOfDBData(null));

    /// <summary>What the database holds.</summary>
    public static CloudData SaveCloudDataOfDBData(CloudData? data)
    {
        // A record that is passed in gets overwritten in place and returned, so the caller's
        // reference sees the new values. What the preferences half fills is left alone.
        data ??= new CloudData();
        DbManagerEx.InBatch(() =>
        {
            // Without a purse row coins become 0, but tokenCoins become null, which stands for
            // "not known" rather than for none.
            var purse = UserPropertyAttribute.GetUserProperty(GameData.talvoId);
            (data.coins, data.tokenCoins) = (purse?.goldCoins ?? 0, purse?.tokenCoins);
            data.activeHeroId = UserActiveHeroAttribute.GetUserActiveHeroId(GameData.talvoId);
            data.starList = UserStarsAttribute.GetAllDataFromDb(true);
            data.heroPlusList = HeroAttrClonePlus.GetAllDataFromDb(true);
            data.monsterBook = MonsterBookAttribute.GetAllDataFromDb(true);
            data.userCarryOverList = UserCarryOverAttribute.GetAllDataFromDb(true);
            data.battleScoreList = BattleScoresAttribute.GetAllDataFromDb(true);
            data.godStateMap = Flags(GodAttribute.GetTableName(), "is_unlock");
            data.carryOverGroupMap = Flags(CarryOverGroupAttribute.GetTableName(), "is_unlock");
            data.hintBookMap = Flags(HintAttribute.GetTableName(), "is_showed");
            data.auxiliaryShowMap = Flags(AuxiliaryAttribute.GetTableName(), "isShowed");
            data.propPriceMap = Numbers(PropAttribute.GetTableName(), "price");
            data.equipPriceMap = Numbers(EquipBaseAttribute.GetTableName(), "price");
            data.heroUnlockMap = Flags(HeroAttrClone.GetTableName(), "is_unlock");
            data.onceEventMap = SeenEvents();
            data.conquerStateMap = Flags(ConquerAttribute.GetTableName(), "is_unlock");
            data.diedCount = GameData.TotalDiedCount();
            data.arenaLevel = UserPlayInfoAttribute.GetArenaLvl(GameData.talvoId);
        });
        return data;
    }

    /// <summary>What the preferences hold.</summary>
    public static CloudData SaveCloudDataOfConfigData(CloudData? data)
    {
        data ??= new CloudData();
        data.CountBossKills();
        data.heroGift = HeroGiftInfo.ParseToObject(Stored("HeroGift"));
        data.qvxStash = QVXStash.ParseToObject(Stored("QVXStash"));
        data.isGamePaused = Preferences.GetInt("GamePause") == 1;
        data.lootLevel = Preferences.GetInt("diedLevel");
        data.isFirstRun = GameData.hasCartoonShowed;
        // These three read 1 as unlocked, although the keys say lock. A key that was never written
        // falls back to 1 and so counts as unlocked too.
        data.isCarryOverUnlock = Preferences.GetInt("carry_over_shop_lock", 1) == 1;
        data.isPropShopUnlock = Preferences.GetInt("prop_shop_lock", 1) == 1;
        data.isConquerUnlock = Preferences.GetInt("equip_shop_lock", 1) == 1;
        data.isTutorialComplete = GameData.hasTutorialForceShowed;
        // Copies only keys that exist, so a missing one stays missing instead of turning into an
        // empty text. With no key at all the map is empty, not null.
        data.townGoods = StockedShopPanel.TownKeys.Where(Preferences.Has).ToDictionary(static key => key, static key => Preferences.GetString(key));
        return data;
    }

    /// <summary>
    /// What a single unlock can have changed. Gold, stones and the last hero's gift stay as they were when the floor began, like the run
    /// beside them: else a crash would keep the price and lose what was bought or found.
    /// </summary>
    public static CloudData SmallSaveCloudData(CloudData? data)
    {
        if (data is null) return SaveCloudData();
        DbManagerEx.InBatch(() =>
        {
            // The maps are merged by id, while heroPlusList below is replaced as a whole.
            Renew(data.godStateMap, Flags(GodAttribute.GetTableName(), "is_unlock"));
            Renew(data.heroUnlockMap, Flags(HeroAttrClone.GetTableName(), "is_unlock"));
            Renew(data.conquerStateMap, Flags(ConquerAttribute.GetTableName(), "is_unlock"));
            Renew(data.onceEventMap, SeenEvents());
            data.heroPlusList = HeroAttrClonePlus.GetAllDataFromDb(true); // a story that comes once must not be noted without what it gave for ever
        });
        data.CountBossKills();
        return data;
    }

    /// <summary>What a gift code has brought, on top of what was saved.</summary>
    public static CloudData SaveGifts(CloudData? data, RedeemPackage gifts)
    {
        if (data is null) return SaveCloudData();
        // A negative amount counts as 0, so a gift can't take coins away: 50 adds 50, -5 adds
        // nothing.
        data.coins += Math.Max(gifts.coin, 0);
        foreach (var (grade, stones) in gifts.morvane ?? [])
        {
            foreach (var stone in stones ?? [])
            {
                // Skips null entries as well as counts of 0 or less.
                if (stone is not { count: > 0 }) continue;
                if (UserStarsAttribute.GetStarAttrByType(data.starList, grade, stone.subType) is { } held) held.starNums += stone.count;
            }
        }
        // Has to be the small snapshot: it leaves coins and starList alone. A full one would read
        // both from the database again and wipe out what was just added.
        return SmallSaveCloudData(data);
    }

    /// <summary>
    /// Overwrites the entry of each listed hero with the stored counter, so calling it twice
    /// doesn't add up.
    /// </summary>
    private void CountBossKills()
    {
        foreach (var (hero, key) in BossKills) cgMap[hero] = Preferences.GetInt(key);
    }

    /// <summary>
    /// An empty preference, as Hero.ResetStash leaves it, gives "" without going through
    /// decryption.
    /// </summary>
    private static string Stored(string key) => Preferences.GetString(key) is { Length: > 0 } stored ? CommonUtils.DecryptData(stored) : "";

    /// <summary>One column of a table, by id.</summary>
    private static Dictionary<int, int> Numbers(string? table, string column)
    {
        // Keyed by id, so if a query gave the same id twice, the later row would win.
        var numbers = new Dictionary<int, int>();
        var reader = DbManagerEx.GetInstance().ExecuteQuery($"SELECT id, {column} FROM {table}");
        while (reader.Read()) numbers[reader.Int("id")] = reader.Int(column);
        return numbers;
    }

    /// <summary>
    /// 0 becomes false and any other number true.
    /// </summary>
    private static Dictionary<int, bool> Flags(string? table, string column) =>
        Numbers(table, column).ToDictionary(static row => row.Key, static row => row.Value != 0);

    /// <summary>
    /// Events at 0 are left out, so a missing id means not seen yet: rows 3 = 0 and 7 = 1 give only
    /// 7 = 1.
    /// </summary>
    private static Dictionary<int, int> SeenEvents() =>
        Numbers(EventAttribute.GetTableName(), "is_appeared_once").Where(static row => row.Value > 0).ToDictionary();

    /// <summary>
    /// Adds or overwrites, but removes nothing: held 1 = false, 2 = true with fresh 1 = true ends
    /// as 1 = true, 2 = true.
    /// </summary>
    private static void Renew<T>(Dictionary<int, T> held, Dictionary<int, T> fresh)
    {
        foreach (var (id, value) in fresh) held[id] = value;
    }
}
