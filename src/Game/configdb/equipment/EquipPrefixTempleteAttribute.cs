/*
 * Reads equip_prefix_templete and fixes the affix type of the inherited generic lookup to
 * prefixes.
 */
namespace Gorvath;

[DBTableAttr("equip_prefix_templete")]
public sealed class EquipPrefixTempleteAttribute : EquipBindAffixAttribute<EquipPrefixTempleteAttribute>
{
    public static List<EquipPrefixAttribute> GetAffixList(int affixLvl, EquipAttribute equip) => GetAffixList<EquipPrefixAttribute>(affixLvl, equip);
}
