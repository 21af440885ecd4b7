/*
 * GameControl sorts panels by these values, so a later member lies on top.
 */
namespace Gorvath;

public enum JoyStickPanelPriority
{
    eScene,
    eBackpack,
    eToolTip,
    eEvent,
}
