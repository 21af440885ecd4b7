/*
 * Binds the monster link columns to the downthrow table.
 */
namespace Gorvath;

[DBTableAttr("monster_distribution_sub_templete_downthrow")]
public sealed class MonsterDistributionSubDownthrow : MonsterDistributionSubAttribute;
