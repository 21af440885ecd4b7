/*
 * Binds the monster link columns to the normal-mode table.
 */
namespace Gorvath;

[DBTableAttr("monster_distribution_sub_templete")]
public sealed class MonsterDistributionSubNormalAttr : MonsterDistributionSubAttribute;
