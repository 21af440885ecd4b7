/*
 * Translates SDL's key codes and gamepad events into the engine's Key and InputEvent. Keys are
 * matched against runs of codes first and then against a table; buttons and axes use SDL's number
 * as an index into arrays of names. A key without a counterpart becomes the default Key, a pad
 * event without one becomes null.
 */
using SDL;

namespace Gorvath.Engine;

/// <summary>From the window's names of keys, buttons and axes to ours.</summary>
internal static class WindowKeys
{
    /// <summary>
    /// Letters, digits and F1 to F12 are missing because Of answers them before it looks here.
    /// Return and the keypad's Enter give the same Key, so they can't be told apart later.
    /// </summary>
    private static readonly Dictionary<SDL_Keycode, Key> Named = new()
    {
        [SDL_Keycode.SDLK_ESCAPE] = Key.Escape, [SDL_Keycode.SDLK_RETURN] = Key.Return, [SDL_Keycode.SDLK_KP_ENTER] = Key.Return,
        [SDL_Keycode.SDLK_TAB] = Key.Tab, [SDL_Keycode.SDLK_SPACE] = Key.Space, [SDL_Keycode.SDLK_BACKSPACE] = Key.Backspace,
        [SDL_Keycode.SDLK_DELETE] = Key.Delete, [SDL_Keycode.SDLK_INSERT] = Key.Insert, [SDL_Keycode.SDLK_HOME] = Key.Home,
        [SDL_Keycode.SDLK_END] = Key.End, [SDL_Keycode.SDLK_PAGEUP] = Key.PageUp, [SDL_Keycode.SDLK_PAGEDOWN] = Key.PageDown,
        [SDL_Keycode.SDLK_LEFT] = Key.Left, [SDL_Keycode.SDLK_RIGHT] = Key.Right, [SDL_Keycode.SDLK_UP] = Key.Up, [SDL_Keycode.SDLK_DOWN] = Key.Down,
        [SDL_Keycode.SDLK_LSHIFT] = Key.LeftShift, [SDL_Keycode.SDLK_RSHIFT] = Key.RightShift,
        [SDL_Keycode.SDLK_LCTRL] = Key.LeftControl, [SDL_Keycode.SDLK_RCTRL] = Key.RightControl,
        [SDL_Keycode.SDLK_LALT] = Key.LeftAlt, [SDL_Keycode.SDLK_RALT] = Key.RightAlt,
        [SDL_Keycode.SDLK_MINUS] = Key.Minus, [SDL_Keycode.SDLK_EQUALS] = Key.Equals, [SDL_Keycode.SDLK_COMMA] = Key.Comma,
        [SDL_Keycode.SDLK_PERIOD] = Key.Period, [SDL_Keycode.SDLK_SLASH] = Key.Slash, [SDL_Keycode.SDLK_SEMICOLON] = Key.Semicolon,
        [SDL_Keycode.SDLK_APOSTROPHE] = Key.Quote, [SDL_Keycode.SDLK_GRAVE] = Key.Backquote, [SDL_Keycode.SDLK_LEFTBRACKET] = Key.LeftBracket,
        [SDL_Keycode.SDLK_RIGHTBRACKET] = Key.RightBracket, [SDL_Keycode.SDLK_BACKSLASH] = Key.Backslash,
    };

    /// <summary>
    /// The place in the array is SDL's button number, so the order must stay. The empty name holds
    /// place 5, and a button there gives null.
    /// </summary>
    private static readonly string[] PadButtons =
        ["A", "B", "X", "Y", "Back", "", "Start", "Left Stick Press", "Right Stick Press", "Left Bumper", "Right Bumper"];
    /// <summary>
    /// Ordered by SDL's axis number; the vertical ones must stay at 1 and 3, where the sign is
    /// turned.
    /// </summary>
    private static readonly string[] PadAxes = ["Left Stick X", "Left Stick Y", "Right Stick X", "Right Stick Y", "Left Trigger", "Right Trigger"];

    /// <summary>
    /// Works by distance from the first of a run: C lies two after A and gives Key.A + 2. So Key
    /// must keep its letters, digits and function keys in unbroken runs of the same order.
    /// </summary>
    public static Key Of(SDL_Keycode key) => key switch
    {
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => Key.A + (int)(key - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_0 and <= SDL_Keycode.SDLK_9 => Key.D0 + (int)(key - SDL_Keycode.SDLK_0),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => Key.F1 + (int)(key - SDL_Keycode.SDLK_F1),
        _ => Named.GetValueOrDefault(key),
    };

    /// <summary>A button by its name; the cross counts as two axes, up and right positive. Sticks count upward too.</summary>
    public static InputEvent? Of(SDL_GamepadButtonEvent e) => e.Button switch
    {
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_LEFT => InputEvent.PadAxis("Directional Pad X", e.down ? -1 : 0),
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_RIGHT => InputEvent.PadAxis("Directional Pad X", e.down ? 1 : 0),
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_UP => InputEvent.PadAxis("Directional Pad Y", e.down ? 1 : 0),
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_DOWN => InputEvent.PadAxis("Directional Pad Y", e.down ? -1 : 0),
        var b when (int)b < PadButtons.Length && PadButtons[(int)b] != "" => InputEvent.PadButton(PadButtons[(int)b], e.down),
        _ => null,
    };

    public static InputEvent? Of(SDL_GamepadAxisEvent e)
    {
        if (e.axis >= PadAxes.Length) return null;
        bool isVertical = e.axis is 1 or 3;
        // SDL counts downward as positive, so vertical axes change sign: 32767 on axis 1 becomes
        // -1. The product is an int, so turning -32768 does not overflow; it ends a hair above 1.
        return InputEvent.PadAxis(PadAxes[e.axis], (isVertical ? -1 : 1) * e.value / 32767f);
    }
}
