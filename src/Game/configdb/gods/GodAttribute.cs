namespace Gorvath;

/// <summary>A god. The cached row also carries what happened between god and hero in this run.</summary>
[DBTableAttr("god_templete")]
public sealed partial class GodAttribute : DbObjectBase<GodAttribute>
{
    private const int MostBetrayals = 2;
    private const int FirstFloorOfEvil = 20; // outside normal runs

    /// <summary>The god worshipped now.</summary>
    public static GodAttribute? curGod;
    public static int betrayalCounts;

    /// <summary>Steps beyond the first, of all gods.</summary>
    public static int totalTattooes;
    public static int satiCounts;

    /// <summary>The gods who have had a statue in this run.</summary>
    public static readonly FloorMark<List<GodType>> appeared = new([]);

    /// <summary>The next floor has somebody who tattoos the blessings of the present god.</summary>
    public static readonly FloorMark<bool> isTattooAppearNextFloor = new(false);

    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public GodType type;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("ring_name")] public string ringName = "";
    [DBFieldAttr("is_unlock")] public bool isUnlock;
    [DBFieldAttr("sprite_name")] public string spriteName = "";
    [DBFieldAttr("sprite_name_hl")] public string spriteNameHL = "";
    [DBFieldAttr("sprite_name_broken")] public string spriteNameBroken = "";
    [DBFieldAttr("ring_sprite_name")] public string ringSpriteName = "";
    [DBFieldAttr("is_in_sub_scene")] public bool isInSubScene;
    [DBFieldAttr("out_sati_cost")] public int outSatiCost;

    // Of the present difficulty.
    public int floorMin;
    public int floorMax;
    public bool isEnabled;

    public bool isSati;
    public bool isBetrayal;
    public List<GodBuffAttribute> buffList = [];
    public List<GodDebuffAttribute> debuffList = [];
    public List<GodDebuffOutAttribute> extraDebuffList = [];

    /// <summary>The next step of the tattoo, from 0.</summary>
    public int currentLvl;

    static GodAttribute() => GameData.onResetAllData += static () =>
    {
        curGod = null;
        betrayalCounts = totalTattooes = satiCounts = 0;
    };

    public static Dictionary<GodType, GodAttribute>? GetGodMap() =>
        GetAllDataFromDb()?.ToDictionary(static god => god.type, static god => InitGodAttr(god)!);

    public static GodAttribute? GetByType(GodType type) => InitGodAttr(GetWhere("type", type)?[0]);

    public static GodAttribute? InitGodAttr(GodAttribute? attr)
    {
        if (attr is null) return null;
        attr.name = Translate(attr.name);
        attr.detail = Translate(attr.detail);
        attr.ringName = Translate(attr.ringName);
        attr.buffList = GodBuffAttribute.GetByGodId(attr.id) ?? [];
        attr.debuffList = GodDebuffAttribute.GetByGodId(attr.id) ?? [];
        attr.extraDebuffList = GodDebuffOutAttribute.GetByGodId(attr.id) ?? [];
        attr.InitGroup();
        return attr;
    }

    public static List<GodAttribute> GetUnlockGodList(Dictionary<GodType, GodAttribute> godMap) => [.. godMap.Values.Where(static god => god.isUnlock)];

    /// <summary>How the hero stands with every god that the player has met.</summary>
    public static List<GodStashInfo> GetGodStashList() =>
        [.. GetUnlockGodList(GameData.godMap ?? [])
            .Select(static god => new GodStashInfo { type = god.type, curLvl = god.currentLvl, isBetrayal = god.isBetrayal })];

    /// <summary>The gods whose temple may stand on that floor.</summary>
    public static List<GodAttribute> GetGodListBySceneLevel(Dictionary<GodType, GodAttribute> godMap, int curSceneLvl, bool isSubScene) =>
        [.. godMap.Values.Where(god => god.isInSubScene == isSubScene && god.isEnabled && !appeared.Value.Contains(god.type) && god.IsAtHome(curSceneLvl))];

    public static bool IsGodCanAppeared() => betrayalCounts < MostBetrayals;

    public static void RestAllGods2Lock()
    {
        foreach (var god in GetGodMap()?.Values ?? Enumerable.Empty<GodAttribute>()) god.Change2Unlock(false);
    }

    /// <summary>Floors of the present difficulty; without a row for it the god never appears.</summary>
    public void InitGroup()
    {
        var group = GodGroupAttribute.GetByMainId(id);
        (floorMin, floorMax, isEnabled) = group is null ? (0, 0, false) : (group.floorMin, group.floorMax, group.isEnabled);
    }

    public void Change2Unlock(bool state)
    {
        isUnlock = state;
        UpdateDataToDb([GetCoupleItem(this, nameof(isUnlock))!]);
    }

    public void Change2UnlockByType(bool state)
    {
        isUnlock = state;
        UpdateDataToDb([GetCoupleItem(this, nameof(isUnlock))!], [GetCoupleItem(this, nameof(type))!]);
    }

    public void Reset()
    {
        isSati = isBetrayal = false;
        currentLvl = 0;
    }

    public void SetUnLockLevel(int lvl) => currentLvl = lvl;

    public int GetUnLockLevel() => currentLvl;

    /// <summary>All four steps are taken.</summary>
    public bool IsAllUnlock() => currentLvl > 3;

    private bool IsAtHome(int floor) => GameData.gameMode == GameMode.eNormal
        ? floorMin <= floor && floor <= floorMax
        : type != GodType.eGodOfEvil || GameData.GetCurrentLevel() >= FirstFloorOfEvil;
}
