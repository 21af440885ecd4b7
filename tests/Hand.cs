using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

/// <summary>The hand on the mouse, on the keys, on the gamepad, or a finger on the screen.</summary>
internal static class Hand
{
    /// <summary>A tap, or with time a long press. The pointer comes with the finger.</summary>
    public static void Touch(Vector2 at, float seconds = 0)
    {
        World.RunUntil(() => !Newcomer.Holds(Pointer.At(at)), 1);
        Input.Feed(InputEvent.Move(at) with { IsFinger = true });
        Input.Feed(InputEvent.Press(at) with { IsFinger = true });
        World.Frame();
        World.Run(seconds);
        Input.Feed(InputEvent.Release(at) with { IsFinger = true });
        World.Frame();
    }

    public static void Press(Key key)
    {
        Input.Feed(InputEvent.KeyDown(key));
        World.Frame();
        Input.Feed(InputEvent.KeyUp(key));
        World.Frame();
    }

    /// <param name="held">Another button, held meanwhile.</param>
    public static void PressPad(string button, string? held = null)
    {
        World.RunUntil(static () => GameControl.GetInstance() is not { IsTopNew: true }, 1);
        if (held != null) Input.Feed(InputEvent.PadButton(held, true));
        Input.Feed(InputEvent.PadButton(button, true));
        World.Frame();
        Input.Feed(InputEvent.PadButton(button, false));
        if (held != null) Input.Feed(InputEvent.PadButton(held, false));
        World.Frame();
    }

    /// <summary>A short push of a stick.</summary>
    public static void Push(string axis, float way)
    {
        Input.Feed(InputEvent.PadAxis(axis, way));
        World.Frame();
        Input.Feed(InputEvent.PadAxis(axis, 0));
        World.Frame();
    }

    /// <summary>Moves the pointer there, looks at what has come up, presses and releases.</summary>
    public static void Click(Vector2 at, int button = Input.LeftButton)
    {
        Input.Feed(InputEvent.Move(at));
        World.Frame();
        World.RunUntil(() => !Newcomer.Holds(Pointer.At(at)), 1);
        Tap(at, button);
    }

    /// <summary>Clicks without a look.</summary>
    public static void Tap(Vector2 at, int button = Input.LeftButton)
    {
        Input.Feed(InputEvent.Press(at, button));
        World.Frame();
        Input.Feed(InputEvent.Release(at, button));
        World.Frame();
    }

    /// <summary>The same, wherever it lies.</summary>
    public static void Click(SceneObject target, int button = Input.LeftButton)
    {
        World.RunUntil(() => !Newcomer.Holds(target), 1);
        Pointer.Click(target, button);
    }
}
