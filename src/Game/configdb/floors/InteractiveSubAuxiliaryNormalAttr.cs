/*
 * Maps normal-mode auxiliary pool rows, adding the difficulty column.
 */
namespace Gorvath;

[DBTableAttr("interactive_sub_auxiliary_pool_templete")]
public sealed class InteractiveSubAuxiliaryNormalAttr : InteractiveSubAuxiliaryAttribute
{
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode;
}
