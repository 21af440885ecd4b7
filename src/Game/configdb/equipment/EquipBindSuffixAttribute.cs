/*
 * Records in equip_suffix which suffixes an owned item carries; the public methods pass straight
 * to Read, Add and Delete of the base.
 */
namespace Gorvath;

[DBTableAttr("equip_suffix")]
public sealed class EquipBindSuffixAttribute : OwnedAffixAttribute<EquipBindSuffixAttribute, EquipSuffixAttribute>
{
    [DBFieldAttr("suffix_id")] public int suffixId;

    /// <summary>
    /// Lets the shared code reach the suffix_id column.
    /// </summary>
    protected override int AffixId { get => suffixId; set => suffixId = value; }

    /// <param name="doExtraWork">With texts instead of keys.</param>
    public static List<EquipSuffixAttribute> GetEquipBindSuffixList(int userEquipId, bool doExtraWork) => Read(userEquipId, doExtraWork);

    /// <summary>
    /// Only inserts, so rows already stored for the item remain.
    /// </summary>
    public static void AddEquipSuffix(int userEquipId, List<EquipSuffixAttribute> suffixList) => Add(userEquipId, suffixList);

    public static void DeleteEquipSuffix(int userEquipId) => Delete(userEquipId);
}
