/*
 * Carries no data: MakeStash gives a bare object for either value of isForceQuit, and its text is
 * empty.
 */
namespace Gorvath;

/// <summary>A saved run.</summary>
public sealed class QVXStash
{
    public static QVXStash MakeStash(bool isForceQuit) => new();

    public string ChangeToString() => "";
}
