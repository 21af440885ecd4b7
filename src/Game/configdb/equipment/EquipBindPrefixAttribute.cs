/*
 * Records in equip_prefix which prefixes an owned item carries; the public methods pass straight
 * to Read, Add and Delete of the base.
 */
namespace Gorvath;

[DBTableAttr("equip_prefix")]
public sealed class EquipBindPrefixAttribute : OwnedAffixAttribute<EquipBindPrefixAttribute, EquipPrefixAttribute>
{
    [DBFieldAttr("prefix_id")] public int prefixId;

    /// <summary>
    /// Lets the shared code reach the prefix_id column.
    /// </summary>
    protected override int AffixId { get => prefixId; set => prefixId = value; }

    /// <param name="doExtraWork">With texts instead of keys.</param>
    public static List<EquipPrefixAttribute> GetEquipBindPrefixList(int userEquipId, bool doExtraWork) => Read(userEquipId, doExtraWork);

    /// <summary>
    /// Only inserts, so rows already stored for the item remain.
    /// </summary>
    public static void AddEquipPrefix(int userEquipId, List<EquipPrefixAttribute> prefixList) => Add(userEquipId, prefixList);

    public static void DeleteEquipPrefix(int userEquipId) => Delete(userEquipId);
}
