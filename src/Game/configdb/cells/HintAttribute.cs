namespace Gorvath;

/// <summary>A hint for the player, shown once.</summary>
[DBTableAttr("hint_templete")]
public sealed class HintAttribute : DbObjectBase<HintAttribute>
{
    /// <summary>Stands for the floor before the last boss, wherever that is.</summary>
    public const int BeforeBoss = 0;

    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("floor_index")] public int floorIndex;
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("is_showed")] public bool isShowed;

    /// <summary>Stands at the entry instead of on a random cell.</summary>
    [DBFieldAttr("is_entry_show")] public bool isEntryShow;

    public static HintAttribute? GetByLevel(int level)
    {
        var row = GetDataFromDb([Where.Is("floor_index", level), Where.Is("is_showed", false)])?[0];
        if (row != null) row.detail = Translate(row.detail);
        return row;
    }

    public static void ResetAllState() => GetAllDataFromDb()?.ForEach(static row => row.UpdateShowState(false));

    public bool UpdateShowState(bool state)
    {
        isShowed = state;
        return UpdateDataToDb([GetCoupleItem(this, nameof(isShowed))!]);
    }

    public bool UpdateShowStateByIndex(bool state)
    {
        isShowed = state;
        return UpdateDataToDb([GetCoupleItem(this, nameof(isShowed))!], [GetCoupleItem(this, nameof(floorIndex))!]);
    }
}
