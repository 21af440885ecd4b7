namespace Gorvath;

/// <summary>One affix that items may roll, under the row's requirements.</summary>
public abstract class EquipBindAffixAttribute<T> : DbObjectBase<T> where T : EquipBindAffixAttribute<T>, new()
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("affix_id")] public int affixId;

    /// <summary>
    /// The rows that an item may take. A row names the highest quality it serves: one that names eRare goes to magic and
    /// rare items.
    /// </summary>
    public static string MakeAffixQurey(int affixLvl, EquipAttribute equip)
    {
        string sql = $"SELECT * FROM {GetTableName()} WHERE req_affix_level <= {affixLvl}" + Allows("req_equip_type", equip.type);
        if (equip.type == EquipType.eOffensive) sql += Allows("req_weapon_atk_range", equip.attackRange);
        sql += Allows("req_equip_class_type", equip.classType) + Allows("req_equip_sub_type", equip.subType) + Allows("req_weapon_by_hand", equip.weaponByHand);
        var qualities = new List<EquipQuality> { EquipQuality.eUnknow };
        if (equip.quality >= EquipQuality.eMagic)
        {
            for (var quality = equip.quality; quality <= EquipQuality.eUnique; quality++) qualities.Add(quality);
        }
        return $"{sql} AND ({string.Join(" OR ", qualities.Select(static quality => $"req_equip_quality = '{quality}'"))})";
    }

    /// <summary>The affixes of those rows, each a fresh object with its texts.</summary>
    protected static List<TAffix> GetAffixList<TAffix>(int affixLvl, EquipAttribute equip) where TAffix : AffixAttributeBase<TAffix>, new()
    {
        var rows = ExecuteQuery(MakeAffixQurey(affixLvl, equip)) ?? [];
        var list = rows.Select(static row => AffixAttributeBase<TAffix>.GetDataById(row.affixId)).OfType<TAffix>().ToList();
        list.ForEach(static affix => affix.ValidateContent());
        return list;
    }

    private static string Allows<TValue>(string column, TValue value) where TValue : struct, Enum =>
        EqualityComparer<TValue>.Default.Equals(value, default)
            ? $" AND {column} = 'eUnknow'"
            : $" AND ({column} = 'eUnknow' OR {column} = '{value}')";
}
