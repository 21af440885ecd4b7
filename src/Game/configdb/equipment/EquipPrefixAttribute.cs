using System.Diagnostics.CodeAnalysis;

namespace Gorvath;

[DBTableAttr("prefix_templete")]
public sealed class EquipPrefixAttribute : AffixAttributeBase<EquipPrefixAttribute>
{
    [DBFieldAttr("type")] public EquipPrefixType type;

    /// <summary>The values for an affix object.</summary>
    [return: NotNullIfNotNull(nameof(src))]
    public static AffixBaseAttribute? GenerateTo(EquipPrefixAttribute? src) => src is null ? null : CommonUtils.CopyFields(new AffixBaseAttribute(), src);

    [return: NotNullIfNotNull(nameof(src))]
    public static EquipPrefixAttribute? GenerateFrom(AffixBaseAttribute? src) => src is null ? null : CommonUtils.CopyFields(new EquipPrefixAttribute(), src);
}
