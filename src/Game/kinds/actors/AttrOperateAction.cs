/*
 * Chooses base, enhanced or whole value; the default, 0, is eGetBase.
 */
namespace Gorvath;

public enum AttrOperateAction
{
    eGetBase,
    eGetEnhance,
    eGetAll,
}
