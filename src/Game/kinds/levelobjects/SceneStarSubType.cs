/*
 * Numbers three star subtypes so that eTypeI is 1 and eTypeIII is 3.
 */
namespace Gorvath;

public enum SceneStarSubType
{
    eUnknow,
    eTypeI,
    eTypeII,
    eTypeIII,
    eMax,
}
