namespace Gorvath;

/// <summary>A suffix that an item of the player carries, with its rolled value.</summary>
[DBTableAttr("equip_suffix")]
public sealed class EquipBindSuffixAttribute : DbObjectBase<EquipBindSuffixAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("user_equip_id")] public int userEquipId;
    [DBFieldAttr("suffix_id")] public int suffixId;
    [DBFieldAttr("effect_val")] public float effectVal;

    public static List<EquipSuffixAttribute> GetEquipBindSuffixList(int userEquipId, bool doExtraWork)
    {
        var list = new List<EquipSuffixAttribute>();
        foreach (var row in GetWhere("user_equip_id", userEquipId) ?? [])
        {
            if (EquipSuffixAttribute.GetDataById(row.suffixId) is not { } affix) continue;
            if (doExtraWork) affix.ValidateContent();
            affix.minVal = affix.maxVal = row.effectVal;
            list.Add(affix);
        }
        return list;
    }

    public static void AddEquipSuffix(int userEquipId, List<EquipSuffixAttribute> suffixList)
    {
        foreach (var affix in suffixList) new EquipBindSuffixAttribute { userEquipId = userEquipId, suffixId = affix.id, effectVal = affix.maxVal }.InsertDataToDb();
    }

    public static void DeleteEquipSuffix(int userEquipId) => DeleteFromDbEx([new CoupleItem("user_equip_id", $"{userEquipId}")]);
}
