/*
 * Maps normal-mode trap pool rows, adding the difficulty column.
 */
namespace Gorvath;

[DBTableAttr("interactive_sub_trap_pool_templete")]
public sealed class InteractiveSubTrapNormalAttr : InteractiveSubTrapAttribute
{
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode;
}
