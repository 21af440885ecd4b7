/*
 * Decides which share of a line's free width goes before it.
 */
namespace Gorvath.Engine;

public enum TextAlign
{
    Left,
    Center,
    Right,
}
