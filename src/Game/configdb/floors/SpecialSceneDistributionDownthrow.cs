/*
 * Points the inherited theme chance columns at the downthrow table.
 */
namespace Gorvath;

[DBTableAttr("special_scene_distribution_templete_downthrow")]
public sealed class SpecialSceneDistributionDownthrow : SpecialSceneDistributionAttribute;
