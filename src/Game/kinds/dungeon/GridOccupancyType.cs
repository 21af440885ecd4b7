/*
 * Tells whether a cell's occupant shares it; unset means eOccupancyNone.
 */
namespace Gorvath;

public enum GridOccupancyType
{
    eOccupancyNone,
    eOccupancyCoexist,
    eOccupancyAlone,
}
