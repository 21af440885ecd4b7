namespace Gorvath;

/// <summary>
/// A screen, page or dialog that takes gamepad input. It registers with <see cref="GameControl"/> when its object is shown
/// and leaves when it is hidden.
/// </summary>
public interface IJoyStickPanel
{
    /// <summary>Runs in every frame in which this panel lies on top.</summary>
    void ProcessJoyStickInput();
}
