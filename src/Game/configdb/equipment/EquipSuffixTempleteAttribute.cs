/*
 * Reads equip_suffix_templete and fixes the affix type of the inherited generic lookup to
 * suffixes.
 */
namespace Gorvath;

[DBTableAttr("equip_suffix_templete")]
public sealed class EquipSuffixTempleteAttribute : EquipBindAffixAttribute<EquipSuffixTempleteAttribute>
{
    public static List<EquipSuffixAttribute> GetAffixList(int affixLvl, EquipAttribute equip) => GetAffixList<EquipSuffixAttribute>(affixLvl, equip);
}
