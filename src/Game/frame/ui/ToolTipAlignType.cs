/*
 * Lists alignment values counted from 0, so a field left unset holds eUnknow.
 */
namespace Gorvath;

public enum ToolTipAlignType
{
    eUnknow,
    eTop,
    eBottom,
    eLeft,
    eRight,
    eCenter,
    eMax,
}
