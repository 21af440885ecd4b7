/*
 * Parts helpful effects, 1, from harmful ones, 2.
 */
namespace Gorvath;

public enum BuffType
{
    eUnknow,
    eBuff,
    eDebuff,
    eMax,
}
