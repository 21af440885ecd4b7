/*
 * Maps the normal-mode plan table, whose rows also carry a difficulty.
 */
namespace Gorvath;

[DBTableAttr("interactive_templete")]
public sealed class InteractiveNormalAttr : InteractiveAttribute
{
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode;
}
