/*
 * Feeds raw input events and checks what the game gets to see of them after the next World.Frame:
 * key presses, stick values and the pointer's hover.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

public sealed class InputTests : GameTest
{
    private const Gorvath.Engine.Key Escape = Gorvath.Engine.Key.Escape;

    [Fact]
    public void A_key_goes_down_once_however_short_or_long_it_is_held()
    {
        var seen = new List<bool>();
        new SceneObject("ear").Add(new Diary { WhenStepped = () => seen.Add(Input.KeyDown(Escape)) });
        Input.Feed(InputEvent.KeyDown(Escape));
        Input.Feed(InputEvent.KeyUp(Escape)); // a tap within one frame
        World.Frame();
        Assert.False(Input.KeyHeld(Escape));
        World.Frame();
        Input.Feed(InputEvent.KeyDown(Escape));
        World.Frame();
        Input.Feed(InputEvent.KeyDown(Escape)); // the system repeats a held key
        World.Frame();
        Assert.True(Input.KeyHeld(Escape));
        // One entry a frame. The tap counts though the key was up again before the frame, the
        // empty frame does not, the new press does, and its repetition does not.
        Assert.Equal([true, false, true, false], seen);
    }

    /// <summary>
    /// Values up to at least 0.15 either way are taken as rest and become 0. Beyond the dead zone
    /// the value comes through as it is: -0.5 is not rescaled.
    /// </summary>
    [Theory, InlineData(0.15f, 0), InlineData(-0.15f, 0), InlineData(-0.5f, -0.5f)]
    public void A_stick_at_rest_says_nothing(float value, float heard)
    {
        Input.Feed(InputEvent.PadAxis("Left Stick X", value));
        World.Frame();
        Assert.Equal(heard, Input.PadAxis("Left Stick X"));
    }

    [Fact]
    public void A_thing_that_fails_under_a_resting_pointer_harms_nobody()
    {
        var one = new SceneObject("thing");
        one.Add(new HitBox { Size = new Vector2(40, 40) });
        one.Add(new Thorn());
        World.Run(1); // it has come to the pointer, which did not move
        // A second holds many frames, but there is one error: the hover that failed is not tried
        // again in each of them.
        Assert.Single(Errors);
        Errors.Clear();
    }

    private sealed class Thorn : Component, IPointerTarget
    {
        public void OnPointerHover(bool isOver) => throw new InvalidOperationException("ouch");
    }
}
