namespace Gorvath.Engine;

/// <summary>
/// How many frames the window sleeps through at once: each wake-up costs more than a frame in which nothing moves. All frames are
/// run, and whatever the player does wakes it at once.
/// </summary>
internal sealed class FramePace
{
    /// <summary>Frames without a movement after which the game counts as still.</summary>
    private const int Patience = 30;

    private long frame, lastStir = -Patience, lastMove;
    private bool hasStirred;

    /// <summary>One while something moves, two for slow sparks, which change in every second frame only.</summary>
    public int Frames => frame - lastMove < Patience ? 1 : frame - lastStir < Patience ? 2 : 3;

    /// <summary>The player has done something.</summary>
    public void Wake() => lastMove = frame;

    /// <summary>After each frame.</summary>
    public void Note(bool hasChanged)
    {
        frame++;
        if (hasChanged) lastStir = frame;
        if (hasChanged && hasStirred) lastMove = frame;
        hasStirred = hasChanged;
    }
}
