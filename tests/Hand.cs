using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>The hand on the mouse.</summary>
internal static class Hand
{
    /// <summary>Moves the pointer there, presses and releases.</summary>
    public static void Click(Vector2 at, int button = Input.LeftButton)
    {
        Input.Feed(InputEvent.Move(at));
        World.Frame();
        Input.Feed(InputEvent.Press(at, button));
        World.Frame();
        Input.Feed(InputEvent.Release(at, button));
        World.Frame();
    }
}
