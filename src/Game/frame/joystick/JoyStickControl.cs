/*
 * Strings that serve both as the names passed to Input and as the keys of GameControl's tables.
 */
namespace Gorvath;

/// <summary>The names of the gamepad's buttons and axes.</summary>
public static class JoyStickControl
{
    /// <summary>
    /// GameControl lists each of these but Guide, so GetButtonDown gives 0 for that one.
    /// </summary>
    public const string
        A = "A", B = "B", X = "X", Y = "Y", LeftBumper = "Left Bumper", RightBumper = "Right Bumper", Back = "Back", Start = "Start",
        LeftStickPress = "Left Stick Press", RightStickPress = "Right Stick Press", Guide = "Guide",
        LeftTrigger = "Left Trigger", RightTrigger = "Right Trigger", LeftStickX = "Left Stick X", LeftStickY = "Left Stick Y",
        RightStickX = "Right Stick X", RightStickY = "Right Stick Y", DPadX = "Directional Pad X", DPadY = "Directional Pad Y";
}
