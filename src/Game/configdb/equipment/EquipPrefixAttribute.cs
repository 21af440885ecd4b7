/*
 * Maps prefix_templete, adding the prefix kind to the shared columns.
 */
namespace Gorvath;

[DBTableAttr("prefix_templete")]
public sealed class EquipPrefixAttribute : AffixAttributeBase<EquipPrefixAttribute>
{
    [DBFieldAttr("type")] public EquipPrefixType type;
}
