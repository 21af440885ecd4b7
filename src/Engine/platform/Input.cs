using System.Numerics;

namespace Gorvath.Engine;

/// <summary>
/// The state of pointer, keys and pad in this frame. Events wait in a queue until the next frame begins;
/// of a press and a release of one key that come together both are seen in that frame.
/// </summary>
public static class Input
{
    public const int LeftButton = 0;
    public const int RightButton = 1;
    public const int MiddleButton = 2;

    /// <summary>Who pushes a stick up to 30 degrees aslant means one way.</summary>
    private const float PadDeadZone = 0.5f;

    private static readonly Queue<InputEvent> Waiting = new();
    private static readonly HashSet<Key> Held = [], Pressed = [];
    private static readonly HashSet<string> PadPressed = [], PadHolds = [];
    private static readonly Dictionary<string, float> Axes = [];

    private static bool isDispatching;

    /// <summary>Where the pointer is, in canvas units.</summary>
    public static Vector2 PointerPosition { get; private set; }

    /// <summary>The pointer is a finger: it has one button and rests nowhere.</summary>
    public static bool IsFinger { get; private set; }

    /// <summary>Notches of the wheel in this frame, positive away from the hand.</summary>
    public static float WheelDelta { get; private set; }

    /// <summary>Sees every event in its order, at the begin of the frame. Text fields listen here.</summary>
    public static event Action<InputEvent>? Received;

    /// <summary>What happens now is the player's doing: the answer to his click, or to a key or a pad button of this frame.</summary>
    internal static bool IsAnswering => isDispatching || Pressed.Count + PadPressed.Count > 0;

    public static void Feed(InputEvent e) => Waiting.Enqueue(e);

    /// <summary>A key that went down in this frame (repeats of a held key count for text fields only).</summary>
    public static bool KeyDown(Key key) => Pressed.Contains(key);
    public static bool KeyHeld(Key key) => Held.Contains(key);

    /// <summary>The key has done its work: nobody else hears it in this frame.</summary>
    public static void UseUp(Key key) => Pressed.Remove(key);

    /// <summary>A pad button, by its name ("A", "Start"), that went down in this frame.</summary>
    public static bool PadDown(string name) => PadPressed.Contains(name);
    public static bool PadHeld(string name) => PadHolds.Contains(name);

    /// <summary>From -1 to 1, exactly 0 within the dead zone.</summary>
    public static float PadAxis(string name) => Axes.GetValueOrDefault(name);

    internal static void Dispatch()
    {
        while (Waiting.TryDequeue(out var e))
        {
            Take(e);
            Answer($"{e.Kind}", () =>
            {
                Pointer.Take(e);
                Received?.Invoke(e);
            });
        }
        Answer("the resting pointer", Pointer.Advance);
    }

    internal static void EndFrame()
    {
        Pressed.Clear();
        PadPressed.Clear();
        WheelDelta = 0;
    }

    internal static void Reset()
    {
        Waiting.Clear();
        Held.Clear();
        PadHolds.Clear();
        Axes.Clear();
        PointerPosition = default;
        IsFinger = false;
        Pointer.Reset();
        EndFrame();
    }

    /// <summary>One click that fails must not end the game.</summary>
    private static void Answer(string what, Action answer)
    {
        isDispatching = true;
        try
        {
            answer();
        }
        catch (Exception failure)
        {
            Log.Error($"The answer to {what}", failure);
        }
        isDispatching = false;
    }

    private static void Take(InputEvent e)
    {
        switch (e.Kind)
        {
            case InputKind.PointerMove or InputKind.PointerDown or InputKind.PointerUp:
                (PointerPosition, IsFinger) = (e.Position, e.IsFinger);
                break;
            case InputKind.Wheel:
                WheelDelta += e.Value;
                break;
            case InputKind.KeyDown:
                if (Held.Add(e.Key)) Pressed.Add(e.Key);
                break;
            case InputKind.KeyUp:
                Held.Remove(e.Key);
                break;
            case InputKind.PadButton:
                if (e.Value > 0) PadPressed.Add(e.Text);
                if (e.Value > 0) PadHolds.Add(e.Text);
                else PadHolds.Remove(e.Text);
                break;
            case InputKind.PadAxis:
                Axes[e.Text] = MathF.Abs(e.Value) < PadDeadZone ? 0 : e.Value;
                break;
        }
    }
}
