/*
 * Rebuilds a hero's items from stored rows. Each begins as the base item for equip_id and then
 * takes the row's name, quality, magic type, defence and place.
 */
namespace Gorvath;

/// <summary>An item of a player's hero.</summary>
[DBTableAttr("user_hero_equip")]
public sealed class UserHeroEquipAttribute : DbObjectBase<UserHeroEquipAttribute>
{
    [DBFieldAttr("id")] public int id;
    /// <summary>
    /// Matches the id of a user_hero row, which a loaded hero carries as userHeroId, not as id.
    /// </summary>
    [DBFieldAttr("user_hero_id")] public int userHeroId;
    [DBFieldAttr("equip_id")] public int equipId;
    [DBFieldAttr("equip_quality")] public EquipQuality quality;
    [DBFieldAttr("equip_name")] public string name = "";
    [DBFieldAttr("equip_name_en")] public string nameEn = "";
    [DBFieldAttr("equip_magic_type")] public MagicType magicType;
    [DBFieldAttr("equip_def")] public int def;
    [DBFieldAttr("is_equiped")] public bool isEquiped;
    [DBFieldAttr("is_backup")] public bool isBackup;
    [DBFieldAttr("equip_slot")] public EquipSlot slot;

    /// <summary>Items whose base item is gone are left out.</summary>
    public static List<EquipAttribute> GetEquipListByHeroId(int userHeroId)
    {
        var list = new List<EquipAttribute>();
        foreach (var row in GetWhere("user_hero_id", userHeroId) ?? [])
        {
            if (EquipBaseAttribute.GetEquipAttributeById(row.equipId) is not { } item) continue;
            // The stored name replaces that of the base item.
            item.name = Translate(row.name);
            (item.quality, item.isEquiped, item.isBackup, item.magicType) = (row.quality, row.isEquiped, row.isBackup, row.magicType);
            // The row holds one defence figure while an item has a range, so both ends get it: 12
            // becomes 12 to 12.
            item.minDEF = item.maxDEF = row.def;
            // Ties the item to its row; several rows can share one base item.
            item.userEquipId = row.id;
            item.curEquipedSlot = row.slot;
            list.Add(item);
        }
        return list;
    }
}
