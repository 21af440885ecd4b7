/*
 * Tells which scene is running; the tips and TutorialTip test for eTutorial.
 */
namespace Gorvath;

public enum SceneType
{
    eUnknow,
    eMain,
    eSubCommon,
    eSubArena,
    eSubCarnival,
    eTutorial,
}
