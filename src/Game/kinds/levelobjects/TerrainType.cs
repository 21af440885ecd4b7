/*
 * Names two kinds of terrain; an unset value is neither.
 */
namespace Gorvath;

public enum TerrainType
{
    eUnknow,
    eChasm,
    eColumn,
    eMax,
}
