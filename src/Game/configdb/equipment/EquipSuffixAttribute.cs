/*
 * Maps suffix_templete, adding the suffix kind to the shared columns.
 */
namespace Gorvath;

[DBTableAttr("suffix_templete")]
public sealed class EquipSuffixAttribute : AffixAttributeBase<EquipSuffixAttribute>
{
    [DBFieldAttr("type")] public EquipSuffixType type;
}
