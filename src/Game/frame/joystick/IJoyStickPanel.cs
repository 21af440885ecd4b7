namespace Gorvath;

/// <summary>A screen, page or dialog that takes gamepad input; as a <see cref="JoyStickComponent"/> it does so while it is shown.</summary>
public interface IJoyStickPanel
{
    /// <summary>Runs in every frame in which this panel lies on top.</summary>
    void ProcessJoyStickInput();

    /// <summary>The player has taken up the gamepad, or put it down: what looks or lies otherwise for it is arranged anew.</summary>
    void OnHandChange() { }
}
