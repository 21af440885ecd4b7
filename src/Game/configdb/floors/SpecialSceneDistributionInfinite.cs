/*
 * Points the inherited theme chance columns at the infinite table.
 */
namespace Gorvath;

[DBTableAttr("special_scene_distribution_templete_infinite")]
public sealed class SpecialSceneDistributionInfinite : SpecialSceneDistributionAttribute;
