/*
 * Binds the shared affix range columns to the infinite table.
 */
namespace Gorvath;

[DBTableAttr("monster_elite_affix_distribution_templete_infinite")]
public sealed class MonsterEliteAffixDistributionInfiniteAttr : MonsterEliteAffixDistributionAttr;
