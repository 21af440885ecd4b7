using System.Diagnostics.CodeAnalysis;

namespace Gorvath;

[DBTableAttr("suffix_templete")]
public sealed class EquipSuffixAttribute : AffixAttributeBase<EquipSuffixAttribute>
{
    [DBFieldAttr("type")] public EquipSuffixType type;

    /// <summary>The values for an affix object.</summary>
    [return: NotNullIfNotNull(nameof(src))]
    public static AffixBaseAttribute? GenerateTo(EquipSuffixAttribute? src) => src is null ? null : CommonUtils.CopyFields(new AffixBaseAttribute(), src);

    [return: NotNullIfNotNull(nameof(src))]
    public static EquipSuffixAttribute? GenerateFrom(AffixBaseAttribute? src) => src is null ? null : CommonUtils.CopyFields(new EquipSuffixAttribute(), src);
}
