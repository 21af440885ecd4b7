namespace Gorvath;

/// <summary>A screen, page or dialog that takes gamepad input; as a <see cref="JoyStickComponent"/> it does so while it is shown.</summary>
public interface IJoyStickPanel
{
    /// <summary>Runs in every frame in which this panel lies on top.</summary>
    void ProcessJoyStickInput();
}
