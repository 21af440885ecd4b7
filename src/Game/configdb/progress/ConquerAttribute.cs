namespace Gorvath;

/// <summary>A conquest: a rule that a run can be played under, once its item was found.</summary>
[DBTableAttr("conquer_templete")]
public sealed class ConquerAttribute : DbObjectBase<ConquerAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public ConquerType type;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("sprite_name")] public string spriteName = "";
    [DBFieldAttr("floor_min")] public int floorMin;
    [DBFieldAttr("floor_max")] public int floorMax;

    // eUnknow: any.
    [DBFieldAttr("game_mode")] public GameMode gameMode;
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode;

    [DBFieldAttr("is_unlock")] public bool isUnlock;
    [DBFieldAttr("drop_rate")] public float dropRate;

    /// <summary>Multiplies the score.</summary>
    [DBFieldAttr("conquer_factor")] public float conquerFactor;

    /// <summary>The stones that it needs; null for none.</summary>
    public List<ConquerMorvaneAttribute>? mvList;

    public static Dictionary<ConquerType, ConquerAttribute> GetConquerMap()
    {
        var rows = GetAllDataFromDb() ?? [];
        foreach (var row in rows)
        {
            row.name = Translate(row.name);
            row.detail = Translate(row.detail);
            row.mvList = ConquerMorvaneAttribute.GetListByConquerId(row.id);
        }
        return rows.ToDictionary(static row => row.type);
    }

    /// <summary>Those whose item can drop on that floor.</summary>
    public static List<ConquerAttribute> GetLockedListByLevel(Dictionary<ConquerType, ConquerAttribute>? map, int level) =>
        [.. (map?.Values ?? Enumerable.Empty<ConquerAttribute>()).Where(row =>
            !row.isUnlock && row.floorMin <= level && level <= row.floorMax
            && (row.gameMode == GameData.gameMode || row.gameMode == GameMode.eUnknow) && GameData.sceneMode >= row.sceneMode)];

    public static List<ConquerAttribute> GetListByUnlockState(Dictionary<ConquerType, ConquerAttribute>? map) =>
        [.. (map?.Values ?? Enumerable.Empty<ConquerAttribute>()).Where(static row => row.isUnlock)];

    /// <summary>Back to the start: only one conquest is there from the beginning.</summary>
    public static void RestAll2Lock()
    {
        foreach (var row in GetConquerMap().Values) row.Change2Unlock(row.type == ConquerType.eBanMagicDrop);
    }

    public void Change2Unlock(bool state)
    {
        isUnlock = state;
        UpdateDataToDb([GetCoupleItem(this, nameof(isUnlock))!]);
    }
}
