/*
 * Points the inherited monster distribution columns at the downthrow table.
 */
namespace Gorvath;

[DBTableAttr("monster_distribution_templete_downthrow")]
public sealed class MonsterDistributionDownthrow : MonsterDistributionAttribute;
