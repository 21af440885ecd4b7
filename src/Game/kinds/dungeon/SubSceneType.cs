/*
 * Names four kinds of side scene; SceneType has no entry for eTurnOver.
 */
namespace Gorvath;

public enum SubSceneType
{
    eUnknow,
    eCommon,
    eArena,
    eCarnival,
    eTurnOver,
    eMax,
}
