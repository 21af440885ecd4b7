/*
 * Maps normal-mode theme links, adding the difficulty column.
 */
namespace Gorvath;

[DBTableAttr("special_scene_group_templete")]
public sealed class SpecialSceneGroupNormalAttr : SpecialSceneGroupAttribute
{
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode;
}
