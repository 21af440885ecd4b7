/*
 * Offers lookups and writes for equipment as static methods over the table classes.
 * GetEquipBaseTable has to fill GameData.equipBaseMap before a treasure class is searched, because
 * SearchTc clones its items from that map. The two InitEquip methods load the affixes of an owned
 * item by its userEquipId, and GetEquipListByTcId trims what SearchTc collects.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Everything the game asks about equipment.</summary>
public static partial class EquipDatabase
{
    private const int MostItemsOfClass = 8;

    public static bool GetEquipBaseTable()
    {
        // Loads once and then keeps the map. Its texts were translated at that moment, so another
        // language needs the map set to null first.
        GameData.equipBaseMap ??= EquipBaseAttribute.GetAllEquipAttribuite().ToDictionary(static item => item.id);
        return true;
    }

    /// <summary>Writes how an item is worn; nothing in the tutorial.</summary>
    public static void UpdateEquip(int userEquipId, bool isEquiped, bool heroIsUsingBackup, EquipSlot equipppedSlot)
    {
        if (GameData.curSceneType == SceneType.eTutorial) return;
        // Taking an item off clears the backup flag and the slot whatever the caller passes:
        // false, true, eMainHand is written as false, false, eUnknow.
        var row = new UserHeroEquipAttribute
        {
            id = userEquipId, isEquiped = isEquiped, isBackup = isEquiped && heroIsUsingBackup, slot = isEquiped ? equipppedSlot : EquipSlot.eUnknow,
        };
        string[] worn = [nameof(row.isEquiped), nameof(row.isBackup), nameof(row.slot)];
        // The other fields of this new row hold only defaults, so just the three worn fields are
        // named for the update.
        row.UpdateDataToDb([.. worn.Select(field => UserHeroEquipAttribute.GetCoupleItem(row, field)!)]);
    }

    public static bool InitEquipPrefix(ref EquipAttribute equip)
    {
        // Appends, so a second call on the same item would list its prefixes twice.
        equip.prefixList.AddRange(EquipBindPrefixAttribute.GetEquipBindPrefixList(equip.userEquipId, true));
        return true;
    }

    public static bool InitEquipSuffix(ref EquipAttribute equip)
    {
        // Appends like InitEquipPrefix, so start from an empty suffixList.
        equip.suffixList.AddRange(EquipBindSuffixAttribute.GetEquipBindSuffixList(equip.userEquipId, true));
        return true;
    }

    public static List<EquipPrefixAttribute>? GetEquipPrefixTable() => EquipPrefixAttribute.GetAllDataFromDb();

    public static List<EquipSuffixAttribute>? GetEquipSuffixTable() => EquipSuffixAttribute.GetAllDataFromDb();

    public static List<EquipPrefixAttribute> GetEquipPrefixByLevel(int level, EquipAttribute equip) => EquipPrefixTempleteAttribute.GetAffixList(level, equip);

    public static List<EquipSuffixAttribute> GetEquipSuffixByLevel(int level, EquipAttribute equip) => EquipSuffixTempleteAttribute.GetAffixList(level, equip);

    /// <summary>Appends a copy of every item that a treasure class and the classes inside it can give.</summary>
    public static void SearchTc(int tcId, List<EquipAttribute> equipList)
    {
        // An unknown class adds nothing.
        foreach (var item in TreasureClassAttribute.GetTcById(tcId)?.itemList ?? [])
        {
            // Classes must not contain each other in a circle, because the recursion ends only
            // where no sub-class is left. Items are cloned since the map's own are shared, and an
            // id missing from the map throws.
            if (item.itemType == TcItemType.eSubTc) SearchTc(item.itemId, equipList);
            else if (item.itemType == TcItemType.eEquip) equipList.Add(GameData.equipBaseMap![item.itemId].DeepClone<EquipAttribute>());
        }
    }

    /// <summary>At most eight of them, the others dropped at random.</summary>
    public static List<EquipAttribute> GetEquipListByTcId(int tcId)
    {
        var list = new List<EquipAttribute>();
        // An item reached by two paths is listed twice. With ten found, two are then removed one
        // at a time, and the rest keep their order.
        SearchTc(tcId, list);
        while (list.Count > MostItemsOfClass) list.RemoveAt(Chance.Rules.Range(0, list.Count));
        return list;
    }
}
