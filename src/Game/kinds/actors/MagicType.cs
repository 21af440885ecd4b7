/*
 * Names the four elements of magic, 1 to 4; 0 is eUnknow.
 */
namespace Gorvath;

public enum MagicType
{
    eUnknow,
    eFire,
    eFrost,
    ePoison,
    eThunder,
    eMax,
}
