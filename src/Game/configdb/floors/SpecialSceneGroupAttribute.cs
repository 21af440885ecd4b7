/*
 * Links one theme type to a range of floors through main_id.
 */
namespace Gorvath;

public abstract class SpecialSceneGroupAttribute : Clonable
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("special_scene_type")] public SpecialSceneType sceneType;
}
