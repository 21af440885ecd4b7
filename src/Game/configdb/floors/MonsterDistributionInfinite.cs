/*
 * Points the inherited monster distribution columns at the infinite table.
 */
namespace Gorvath;

[DBTableAttr("monster_distribution_templete_infinite")]
public sealed class MonsterDistributionInfinite : MonsterDistributionAttribute;
