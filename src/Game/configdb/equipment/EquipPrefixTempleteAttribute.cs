namespace Gorvath;

[DBTableAttr("equip_prefix_templete")]
public sealed class EquipPrefixTempleteAttribute : EquipBindAffixAttribute<EquipPrefixTempleteAttribute>
{
    /// <summary>The prefixes that an item may roll, each a fresh object with its texts.</summary>
    public static List<EquipPrefixAttribute> GetAffixList(int affixLvl, EquipAttribute equip)
    {
        var list = new List<EquipPrefixAttribute>();
        foreach (var row in ExecuteQuery(MakeAffixQurey(affixLvl, equip)) ?? [])
        {
            if (EquipPrefixAttribute.GetDataById(row.affixId) is not { } affix) continue;
            affix.ValidateContent();
            list.Add(affix);
        }
        return list;
    }
}
