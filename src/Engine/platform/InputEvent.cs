/*
 * Carries one input to Input.Feed, which queues it until the next frame. Each factory fills the
 * fields its kind uses and leaves the others at their defaults; GameWindow adds IsFinger
 * afterwards by a with expression.
 */
using System.Numerics;

namespace Gorvath.Engine;

/// <summary>What a window, a touch screen, a pad or a test tells the game. Positions are canvas units.</summary>
public readonly record struct InputEvent(
    InputKind Kind, Vector2 Position = default, int Button = 0, Key Key = Key.None, string Text = "", float Value = 0, bool IsFinger = false)
{
    public static InputEvent Move(Vector2 to) => new(InputKind.PointerMove, to);
    public static InputEvent Press(Vector2 at, int button = Input.LeftButton) => new(InputKind.PointerDown, at, button);
    public static InputEvent Release(Vector2 at, int button = Input.LeftButton) => new(InputKind.PointerUp, at, button);
    public static InputEvent Wheel(Vector2 at, float notches) => new(InputKind.Wheel, at, Value: notches);
    public static InputEvent KeyDown(Key key) => new(InputKind.KeyDown, Key: key);
    public static InputEvent KeyUp(Key key) => new(InputKind.KeyUp, Key: key);
    public static InputEvent Typed(string text) => new(InputKind.Text, Text: text);
    /// <summary>
    /// Input.Take reads a Value above 0 as down, so 1 presses and 0 releases.
    /// </summary>
    public static InputEvent PadButton(string name, bool isDown) => new(InputKind.PadButton, Text: name, Value: isDown ? 1 : 0);
    /// <summary>
    /// Unfiltered here: Input.Take turns 0.3 into 0 and keeps 0.7.
    /// </summary>
    public static InputEvent PadAxis(string name, float value) => new(InputKind.PadAxis, Text: name, Value: value);
}
