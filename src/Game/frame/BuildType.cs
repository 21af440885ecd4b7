/*
 * Lists the kinds of build, numbered from 0 in this order.
 */
namespace Gorvath;

public enum BuildType
{
    eDevelopment,
    eFairA,
    eTesting,
    eStore,
    ePlayer,
    eFairB,
    eRelease,
    eFairC,
}
