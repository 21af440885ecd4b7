/*
 * Loads the entries of a treasure class for TreasureClassAttribute.GetTcById. GetItemListByTcId
 * picks from the three id columns the one that fits the entry's type, stores it in itemId and
 * drops entries left with 0.
 */
namespace Gorvath;

[DBTableAttr("tc_items")]
public sealed class TCItem : DbObjectBase<TCItem>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public TcItemType itemType;
    [DBFieldAttr("item_prob")] public int itemProb;
    [DBFieldAttr("tc_id")] public int tcId;
    [DBFieldAttr("sub_tc_id")] public int subTcId;
    [DBFieldAttr("equip_id")] public int equipId;
    [DBFieldAttr("gold_id")] public int goldId;

    /// <summary>What the entry gives, by its type.</summary>
    public int itemId;

    /// <summary>The entries of a class that give something.</summary>
    public static List<TCItem> GetItemListByTcId(int tcId)
    {
        var list = GetWhere("tc_id", tcId) ?? [];
        foreach (var item in list)
        {
            // An eGold entry with gold_id 3 gets 3, whatever its other id columns hold; a type
            // without a case gets 0.
            item.itemId = item.itemType switch
            {
                TcItemType.eSubTc => item.subTcId,
                TcItemType.eEquip => item.equipId,
                TcItemType.eGold => item.goldId,
                _ => 0,
            };
        }
        list.RemoveAll(static item => item.itemId == 0);
        return list;
    }
}
