/*
 * Binds the monster link columns to the infinite table.
 */
namespace Gorvath;

[DBTableAttr("monster_distribution_sub_templete_infinite")]
public sealed class MonsterDistributionSubInfinite : MonsterDistributionSubAttribute;
