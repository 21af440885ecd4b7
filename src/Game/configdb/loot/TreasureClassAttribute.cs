namespace Gorvath;

/// <summary>What can drop: weighted entries, each another class, an item or gold.</summary>
[DBTableAttr("tc_templete")]
public sealed class TreasureClassAttribute : DbObjectBase<TreasureClassAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("name")] public string tcName = "tc";
    [DBFieldAttr("detail")] public string tcDetail = "tc";
    [DBFieldAttr("type")] public TreasureClassType type;
    [DBFieldAttr("picks")] public int picks;

    // How much the odds of a quality are raised, in steps of 1/1024.
    [DBFieldAttr("unique_base")] public int uniqueBase;
    [DBFieldAttr("rare_base")] public int rareBase;
    [DBFieldAttr("magic_base")] public int magicBase;

    /// <summary>The weight of nothing.</summary>
    [DBFieldAttr("nodrop_base")] public int nodropBase;

    public List<TCItem> itemList = [];

    public static TreasureClassAttribute? GetTcById(int id)
    {
        var row = GetDataById(id);
        if (row != null) row.itemList = TCItem.GetItemListByTcId(id);
        return row;
    }
}
