using System.Text.Json.Serialization;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// What the player has achieved. The database is a new one at every start, so this record carries over what counts:
/// rows of the database by their id, flags and counters of the preferences, the run in progress and the last hero's gift.
/// </summary>
public sealed partial class CloudData
{
    /// <summary>The story was told.</summary>
    public bool isFirstRun;
    public bool isTutorialComplete;
    public bool isPropShopUnlock;
    public bool isCarryOverUnlock;

    /// <summary>The equipment shop, in spite of its name.</summary>
    public bool isConquerUnlock;
    public bool isGamePaused;
    public int coins;

    /// <summary>The floor with the last hero's tombstone.</summary>
    public int lootLevel;
    public int activeHeroId = (int)HeroType.eSoldier;
    public HeroGiftInfo? heroGift;
    [JsonConverter(typeof(RunConverter))] public QVXStash? qvxStash;

    /// <summary>How often each of them has beaten the final boss.</summary>
    [JsonConverter(typeof(KnownKeysConverter<HeroType, int>))] public Dictionary<HeroType, int> cgMap = [];
    public List<UserCarryOverAttribute>? userCarryOverList = [];
    public Dictionary<int, bool> godStateMap = [];
    public Dictionary<int, bool> heroUnlockMap = [];
    public Dictionary<int, int> onceEventMap = [];
    public List<UserStarsAttribute>? starList = [];
    public List<MonsterBookAttribute>? monsterBook = [];
    public Dictionary<int, bool> hintBookMap = [];
    public Dictionary<int, bool> carryOverGroupMap = [];
    public List<HeroAttrClonePlus>? heroPlusList = [];
    public List<BattleScoresAttribute>? battleScoreList = [];
    public Dictionary<int, bool> auxiliaryShowMap = [];
    public Dictionary<int, int> propPriceMap = [];
    public Dictionary<int, int> equipPriceMap = [];
    public Dictionary<int, bool> conquerStateMap = [];

    // Older profiles lack these: the shipped rows stay then.
    public int? diedCount;
    public int? tokenCoins;
    public int? arenaLevel;

    /// <summary>What the town's traders offer, as the preferences have it: gold and goods must not part.</summary>
    public Dictionary<string, string>? townGoods;

    /// <summary>Null for no text.</summary>
    public static CloudData? ParseToObject(string? dataStr) => SaveText.Read<CloudData>(dataStr);

    public string ChangeToString() => SaveText.Write(this);

    /// <summary>The final boss was beaten once, by whomever.</summary>
    public bool CheckGamePass() => cgMap.Values.Any(static count => count > 0);

    public bool CheckDataValid()
    {
        if (qvxStash?.CheckDataValid() ?? true) return true;
        Log.Error("CloudData CheckDataValid false");
        return false;
    }
}
