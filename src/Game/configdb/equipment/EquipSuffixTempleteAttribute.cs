namespace Gorvath;

[DBTableAttr("equip_suffix_templete")]
public sealed class EquipSuffixTempleteAttribute : EquipBindAffixAttribute<EquipSuffixTempleteAttribute>
{
    /// <summary>The suffixes that an item may roll, each a fresh object with its texts.</summary>
    public static List<EquipSuffixAttribute> GetAffixList(int affixLvl, EquipAttribute equip)
    {
        var list = new List<EquipSuffixAttribute>();
        foreach (var row in ExecuteQuery(MakeAffixQurey(affixLvl, equip)) ?? [])
        {
            if (EquipSuffixAttribute.GetDataById(row.affixId) is not { } affix) continue;
            affix.ValidateContent();
            list.Add(affix);
        }
        return list;
    }
}
