/*
 * Plays hand movements to the pointer and checks what the objects below it are told. Target makes
 * an object with a hit box and an Ear, which writes each call it gets into the shared list told;
 * Do turns a line such as "press 0,0; release 3,0" into input events, each followed by a frame.
 * The tests then compare the list, or ask Pointer for what is hovered or dragged. The order of the
 * entries matters, as it is the order of the calls.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

public sealed class PointerTests : GameTest
{
    private readonly List<string> told = [];

    /// <summary>
    /// The box reaches 20 units to each side, so 15 is inside and 50 outside. A click needs the
    /// release over the pressed object, though the pointer may leave and return in between. A long
    /// press that was accepted uses up the click.
    /// </summary>
    [Theory]
    [InlineData("press 0,0; release 0,0", "a.hover a.down a.up a.click0")]
    [InlineData("press 0,0; release 3,0", "a.hover a.down a.up a.click0")] // a shaky hand
    [InlineData("press 0,0; move 15,0; release 15,0", "a.hover a.down a.up a.click0")] // nothing that could be dragged
    [InlineData("press 0,0; release 50,0", "a.hover a.down a.leave a.up")]
    [InlineData("press 0,0; move 50,0; move 0,0; release 0,0", "a.hover a.down a.leave a.hover a.up a.click0")]
    [InlineData("press 0,0; wait; release 0,0", "a.hover a.down a.long a.up")]
    public void What_the_hand_does_becomes_what_it_means(string hand, string expected)
    {
        Target("a", Vector2.Zero);
        Do(hand);
        Assert.Equal(expected, string.Join(" ", told));
    }

    /// <summary>It gets smaller or sinks below the hand, which has not moved: nothing that the hand would tell by leaving it.</summary>
    [Theory]
    [InlineData(0.9f, 0, "press 0,19.5; release 0,19.5", "a.hover a.down a.up a.click0")]
    [InlineData(1, -1, "press 0,19.5; release 0,19.5", "a.hover a.down a.up a.click0")]
    [InlineData(1, -1, "press 0,19.5; wait; release 0,19.5", "a.hover a.down a.long a.up")]
    public void What_is_pressed_at_its_edge_stays_below_the_hand(float scale, float rise, string hand, string expected)
    {
        var target = Target("a", Vector2.Zero);
        // The press is half a unit inside the edge at 20. Scaled by 0.9 the edge comes down to 18,
        // and lowered by 1 to 19, so the hand at 19.5 is outside while it holds. No "leave" may
        // follow from that, and the click or long press must still arrive.
        target.Add(new Sinking { Scale = scale, Rise = rise });
        World.Frame();
        Do(hand);
        Assert.Equal(expected, string.Join(" ", told));
        Assert.Equal(target, Pointer.Hovered);
    }

    /// <summary>What a long press has opened is read when the finger is gone.</summary>
    [Theory, InlineData(0, 0, "a"), InlineData(0, 40, null), InlineData(19, 21, null)]
    public void A_finger_that_is_gone_lights_only_what_it_has_pressed(float pressed, float released, string? lit)
    {
        Target("a", Vector2.Zero);
        // The boxes meet at 20. Going from 19 to 21 is a tiny step, but it ends on b, which was
        // not pressed, so nothing stays lit.
        Target("b", new Vector2(40, 0));
        Input.Feed(InputEvent.Press(new Vector2(pressed, 0)) with { IsFinger = true });
        World.Frame();
        Input.Feed(InputEvent.Release(new Vector2(released, 0)) with { IsFinger = true });
        World.Frame();
        Assert.Equal(lit, Pointer.Hovered?.Name);
    }

    [Fact]
    public void The_uppermost_panel_takes_the_click_and_a_mask_hides_what_is_below()
    {
        var dialog = new SceneObject("dialog");
        dialog.Add<Panel>();
        var below = new SceneObject("below");
        below.Add<Panel>(); // shown later, so it lies above
        Target("low", Vector2.Zero, dialog);
        Target("high", Vector2.Zero, below);
        Do("press 0,0; release 0,0");
        Assert.Contains("high.click0", told);
        Assert.DoesNotContain("low.click0", told);

        told.Clear();
        dialog.Get<Panel>()!.BringToFront();
        // Depth -1 puts the mask behind "low" in the same panel. Everything in the dialog now lies
        // above the other panel, so the mask also covers "high".
        new SceneObject("mask", dialog).Add(new HitBox { Size = new Vector2(500, 500), Depth = -1 });
        Do("press 0,0; release 0,0; press 60,0; release 60,0");
        // The press at 60 hits only the mask, which has no ear, so a single click is told.
        Assert.Equal(1, told.Count(entry => entry.EndsWith("click0")));
        Assert.Contains("low.click0", told);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void The_pointer_feels_what_is_seen_on_top(int seed)
    {
        // A fixed seed makes the same tree in every run, so a failure can be repeated.
        var chance = new Chance(seed);
        var looks = new Dictionary<Color, SceneObject>();
        var tree = new List<SceneObject>();
        for (int i = 1; i <= 60; i++)
        {
            // The added null stands for "no parent" and also keeps the list from being empty for
            // the first object.
            var parent = chance.Range(0, 4) == 0 ? null : chance.Pick(tree.Append(null).ToList());
            var one = new SceneObject($"{i}", parent) { Position = new Vector2(chance.Range(-60, 60), chance.Range(-60, 60)) };
            if (chance.Range(0, 9) == 0) one.Layer = chance.Range(0, 3);
            if (chance.Range(0, 3) == 0) one.Add(new Panel { Depth = chance.Range(0, 2) });
            // The factor is odd, so multiplying by it modulo 2^24 never gives two numbers the same
            // result. Each object thus has its own colour, by which a pixel can be traced back to
            // it.
            var look = new Shade(Color.Hex((uint)i * 0x9e3779 & 0xffffff), 50, 50) { Depth = chance.Range(0, 3) };
            one.Add(look);
            // It gets no size here, as it has to cover the same area as the look beside it.
            one.Add<HitBox>();
            looks.Add(look.Color, one);
            tree.Add(one);
        }
        World.Frame();
        using var canvas = new OffscreenCanvas();
        canvas.DrawAll();
        int seen = 0;
        for (int x = 3; x < Screen.PixelWidth; x += 20)
        {
            for (int y = 3; y < Screen.PixelHeight; y += 20)
            {
                if (!looks.TryGetValue(canvas[x, y], out var top)) continue; // nothing, or an edge
                seen++;
                // The half moves the point from the corner of the pixel to its middle.
                Assert.Equal(top, Pointer.At(Screen.ToCanvas(x + 0.5f, y + 0.5f)));
            }
        }
        // Pixels without a known colour are skipped, so this makes sure that enough were compared
        // for the test to mean something.
        Assert.True(seen > 100);
    }

    [Fact]
    public void A_resting_pointer_feels_what_comes_under_it_and_what_leaves()
    {
        var list = new SceneObject("list");
        var window = list.Add<Panel>();
        var target = Target("a", new Vector2(0, 200), list);
        // The changes by turns bring the target under the pointer at the origin and take it away:
        // the clip from 50 to 90 leaves the origin out, and a scale of zero leaves nothing to hit.
        Action[] changes =
        [
            () => target.Position = Vector2.Zero,
            () => window.Clip = new Box(50, 50, 90, 90),
            () => window.Clip = null,
            () => target.Get<HitBox>()!.Enabled = false,
            () => target.Get<HitBox>()!.Enabled = true,
            () => list.Scale = Vector2.Zero,
        ];
        // The only movement of the hand. Each later hover or leave comes from a change in the
        // scene.
        Do("move 0,0");
        foreach (var change in changes)
        {
            change();
            World.Run(0.1f);
        }
        Assert.Equal("a.hover a.leave a.hover a.leave a.hover a.leave", string.Join(" ", told));
    }

    [Fact]
    public void A_dragged_thing_drops_on_what_lies_under_the_pointer_or_on_nothing()
    {
        Target("slot", Vector2.Zero, carries: true);
        Target("bag", new Vector2(60, 0));
        Do("press 0,0; move 60,0; release 60,0");
        Assert.Contains("bag.drop(slot)", told);
        Assert.DoesNotContain(told, entry => entry.Contains("click"));
        // After the end of the drag the slot may hear nothing more, such as a hover or click. Only
        // its "up" is left out, so that may come before or after.
        Assert.Equal("slot.end", told.Last(entry => entry.StartsWith("slot") && !entry.Contains("up")));
        told.Clear();
        // No target lies at 150, so there is no drop, but the dragged object must still hear that
        // the drag is over.
        Do("press 0,0; move 0,150; release 0,150");
        Assert.Contains("slot.end", told);
        Assert.DoesNotContain(told, entry => entry.Contains("drop"));
        Assert.Null(Pointer.Dragged);
    }

    [Fact]
    public void A_thing_that_goes_while_it_is_held_harms_nobody()
    {
        var one = Target("a", Vector2.Zero, carries: true);
        Do("press 0,0; move 30,0");
        // Destroyed in the middle of a drag. The movement and release that follow must leave
        // Pointer.Dragged empty and not hold on to the dead object.
        one.Destroy();
        World.Frame();
        Do("move 60,0; release 60,0");
        Assert.Null(Pointer.Dragged);
    }

    /// <summary>What a click has brought up waits for half a second, in case it was a double click; everything else for a whole one.</summary>
    [Theory]
    [InlineData(false, 0.9f, 0)]
    [InlineData(false, 1, 1)]
    [InlineData(true, 0.4f, 0)]
    [InlineData(true, 0.5f, 1)]
    public void What_comes_up_under_the_hand_takes_no_click_that_was_on_its_way(bool isAskedFor, float after, int clicks)
    {
        var window = new SceneObject("window", isActive: false);
        window.Add(new Newcomer { Refused = () => told.Add("not yet") });
        Target("answer", Vector2.Zero, window);
        if (isAskedFor)
        {
            // The click on the opener is what shows the window, which shortens the wait to half a
            // second.
            Target("opener", new Vector2(60, 0)).Add(new Button { Clicked = () => window.SetActive(true) });
            Do("press 60,0; release 60,0");
        }
        else window.SetActive(true);
        World.Run(after);
        Do("press 0,0");
        // The press is either taken or refused, never both or neither: the two counts add up to 1.
        Assert.Equal((clicks, 1 - clicks), (told.Count(static entry => entry == "answer.down"), told.Count(static entry => entry == "not yet")));
        // If the first press was taken, the wait makes it a long press and its release gives no
        // click. So the click that is checked comes from the second press, when the waiting time
        // is over in all cases.
        Do("wait; release 0,0; press 0,0; release 0,0");
        Assert.Contains("answer.click0", told);
    }

    private SceneObject Target(string name, Vector2 at, SceneObject? parent = null, bool carries = false)
    {
        var one = new SceneObject(name, parent) { Position = at };
        one.Add(new HitBox { Size = new Vector2(40, 40) });
        one.Add(carries ? new CarriedEar { Told = told } : new Ear { Told = told });
        // A frame passes so that the object is in place before the hand acts. Those made later
        // come later in the drawing order too.
        World.Frame();
        return one;
    }

    /// <summary>
    /// Acts are separated by "; ". A wait lets one second pass, long enough for a long press; any
    /// word other than press, move or wait counts as a release.
    /// </summary>
    private static void Do(string hand)
    {
        foreach (string act in hand.Split("; "))
        {
            if (act == "wait")
            {
                World.Run(1);
                continue;
            }
            string[] words = act.Split(' ', ',');
            var at = new Vector2(float.Parse(words[1]), float.Parse(words[2]));
            Input.Feed(words[0] switch { "press" => InputEvent.Press(at), "move" => InputEvent.Move(at), _ => InputEvent.Release(at) });
            World.Frame();
        }
    }

    private class Ear : Component, IPointerTarget, IDropTarget
    {
        public List<string> Told { get; init; } = [];

        public void OnPointerClick(int button) => Told.Add($"{Name}.click{button}");
        public void OnPointerPress(bool isDown) => Told.Add($"{Name}.{(isDown ? "down" : "up")}");
        public void OnPointerHover(bool isOver) => Told.Add($"{Name}.{(isOver ? "hover" : "leave")}");
        public void OnDrop(SceneObject dragged) => Told.Add($"{Name}.drop({dragged.Name})");

        public bool OnPointerLongPress()
        {
            Told.Add($"{Name}.long");
            // True accepts the long press, and the release after it then makes no click.
            return true;
        }
    }

    private sealed class Sinking : Component, IPointerTarget
    {
        public float Scale { get; init; }
        public float Rise { get; init; }

        /// <summary>
        /// Changes the object during the press itself and undoes it on release, so the pointer has
        /// to cope with a target that moves away while it is held.
        /// </summary>
        public void OnPointerPress(bool isDown) =>
            (Owner.Scale, Owner.Position) = isDown ? (new Vector2(Scale), new Vector2(0, Rise)) : (Vector2.One, Vector2.Zero);
    }

    private sealed class CarriedEar : Ear, IDraggable
    {
        public void OnDragEnd() => Told.Add($"{Name}.end");
    }
}
