/*
 * Holds the columns that the prefix and suffix tables share and converts rows to and from
 * AffixBaseAttribute, with null passing through as null. Rows come with text keys;
 * OwnedAffixAttribute and the naming code call ValidateContent when they need the words.
 */
using System.Diagnostics.CodeAnalysis;

namespace Gorvath;

/// <summary>A prefix or a suffix.</summary>
public abstract class AffixAttributeBase<T> : DbObjectBase<T> where T : AffixAttributeBase<T>, new()
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("level")] public int level;
    [DBFieldAttr("name")] public string affixName = "";
    [DBFieldAttr("name_en")] public string affixNameEn = "";
    [DBFieldAttr("detail")] public string affixDetail = "";
    [DBFieldAttr("detail_en")] public string affixDetailEn = "";
    /// <summary>
    /// On an affix read back for an owned item, both bounds hold the one rolled value.
    /// </summary>
    [DBFieldAttr("min_val")] public float minVal;
    [DBFieldAttr("max_val")] public float maxVal;
    [DBFieldAttr("trigger_rate")] public float triggerRate;
    [DBFieldAttr("round")] public int round;
    [DBFieldAttr("target_num")] public int targetNum;
    [DBFieldAttr("price")] public int price;

    /// <summary>The values for an affix object.</summary>
    [return: NotNullIfNotNull(nameof(src))]
    public static AffixBaseAttribute? GenerateTo(T? src) => src is null ? null : CommonUtils.CopyFields(new AffixBaseAttribute(), src);

    [return: NotNullIfNotNull(nameof(src))]
    public static T? GenerateFrom(AffixBaseAttribute? src) => src is null ? null : CommonUtils.CopyFields(new T(), src);

    /// <summary>Puts the texts in the place of their keys.</summary>
    public void ValidateContent()
    {
        // Overwrites the keys in place, so call this once per row: a second call would look up the
        // finished text as a key.
        affixName = Translate(affixName);
        affixDetail = Translate(affixDetail);
    }
}
