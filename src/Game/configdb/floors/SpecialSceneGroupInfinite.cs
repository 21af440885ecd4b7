/*
 * Binds the theme link columns to the infinite table.
 */
namespace Gorvath;

[DBTableAttr("special_scene_group_templete_infinite")]
public sealed class SpecialSceneGroupInfinite : SpecialSceneGroupAttribute;
