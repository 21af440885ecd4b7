/*
 * Holds one row of the treasure-class XML, whose Col may be missing.
 */
namespace Gorvath;

public sealed class TcRowAttribute
{
    public TcColAttribute? Col;
}
