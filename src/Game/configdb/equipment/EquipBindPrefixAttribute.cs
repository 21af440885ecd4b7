namespace Gorvath;

/// <summary>A prefix that an item of the player carries, with its rolled value.</summary>
[DBTableAttr("equip_prefix")]
public sealed class EquipBindPrefixAttribute : DbObjectBase<EquipBindPrefixAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("user_equip_id")] public int userEquipId;
    [DBFieldAttr("prefix_id")] public int prefixId;
    [DBFieldAttr("effect_val")] public float effectVal;

    public static List<EquipPrefixAttribute> GetEquipBindPrefixList(int userEquipId, bool doExtraWork)
    {
        var list = new List<EquipPrefixAttribute>();
        foreach (var row in GetWhere("user_equip_id", userEquipId) ?? [])
        {
            if (EquipPrefixAttribute.GetDataById(row.prefixId) is not { } affix) continue;
            if (doExtraWork) affix.ValidateContent();
            affix.minVal = affix.maxVal = row.effectVal;
            list.Add(affix);
        }
        return list;
    }

    public static void AddEquipPrefix(int userEquipId, List<EquipPrefixAttribute> prefixList)
    {
        foreach (var affix in prefixList) new EquipBindPrefixAttribute { userEquipId = userEquipId, prefixId = affix.id, effectVal = affix.maxVal }.InsertDataToDb();
    }

    public static void DeleteEquipPrefix(int userEquipId) => DeleteFromDbEx([new CoupleItem("user_equip_id", $"{userEquipId}")]);
}
