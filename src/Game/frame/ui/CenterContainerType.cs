/*
 * Tells centring along one axis from centring along both.
 */
namespace Gorvath;

public enum CenterContainerType
{
    eHorizontal,
    eVertical,
    eXY,
}
