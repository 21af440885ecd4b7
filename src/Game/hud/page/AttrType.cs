/*
 * Lists four attributes, with eUnknow as the zero default value.
 */
namespace Gorvath;

public enum AttrType
{
    eUnknow,
    eStrength,
    eStamina,
    eIntelligence,
    eDex,
}
