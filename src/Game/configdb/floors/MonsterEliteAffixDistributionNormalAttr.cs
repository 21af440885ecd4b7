/*
 * Maps normal-mode affix ranges, adding the difficulty that GetByFloor filters on.
 */
namespace Gorvath;

[DBTableAttr("monster_elite_affix_distribution_templete")]
public sealed class MonsterEliteAffixDistributionNormalAttr : MonsterEliteAffixDistributionAttr
{
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode;
}
