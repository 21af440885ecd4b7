/*
 * Binds the theme link columns to the downthrow table.
 */
namespace Gorvath;

[DBTableAttr("special_scene_group_templete_downthrow")]
public sealed class SpecialSceneGroupDownthrow : SpecialSceneGroupAttribute;
