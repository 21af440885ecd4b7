/*
 * Which hand has the game; GameControl switches it as input arrives.
 */
namespace Gorvath;

public enum UIControlType
{
    eMouse,
    eJoyStick,
}
