using System.Numerics;
using Gorvath.Engine;
using Keys = Gorvath.Engine.Key;

namespace Gorvath.Benchmark;

/// <summary>Clicks as a person does: only what lies on top, and never into a running round.</summary>
internal sealed class Hand
{
    /// <summary>Seconds; the board takes a second click within a quarter of one for none.</summary>
    private const double ClickPause = 0.27;
    private const float TurnLimit = 20;

    /// <summary>In shares of the thing's size: something may lie over its middle.</summary>
    private static readonly Vector2[] Spots = [default, new(0.3f, 0.3f), new(-0.3f, 0.3f), new(-0.3f, -0.3f), new(0.3f, -0.3f)];

    private double lastClick = double.NegativeInfinity;

    public int Clicks { get; private set; }

    /// <summary>What the last clicks were on, for the report of a fault.</summary>
    public Queue<string> Last { get; } = new();

    public static bool Reaches(SceneObject? target) => SpotOf(target) != null;

    /// <summary>False when the thing is not to be seen, or something else lies on it.</summary>
    public bool Click(SceneObject? target, int button = Input.LeftButton)
    {
        if (target is null || !Reaches(target)) return false;
        World.RunUntil(() => Clock.Time - lastClick > ClickPause && !Newcomer.Holds(target), 1);
        if (SpotOf(target) is not { } at) return false;
        Remember($"{target.Name}{(button == Input.LeftButton ? "" : " (right)")}");
        ClickAt(at, button);
        return true;
    }

    /// <summary>Whatever lies there.</summary>
    public void ClickAt(Vector2 at, int button = Input.LeftButton)
    {
        Clicks++;
        Input.Feed(InputEvent.Move(at));
        Input.Feed(InputEvent.Press(at, button));
        Input.Feed(InputEvent.Release(at, button));
        World.Frame();
        lastClick = Clock.Time;
    }

    /// <summary>Clicks the button that says so, given as the key of its text.</summary>
    public bool Click(string text)
    {
        string words = Localization.Get(text);
        return World.Roots.SelectMany(static root => root.All<Label>()).Where(label => label.IsOn && label.Text == words)
            .Reverse().Any(label => Click(label.Owner.Parent));
    }

    public void Press(Keys key)
    {
        Remember($"key {key}");
        Input.Feed(InputEvent.KeyDown(key));
        World.Frame();
        Input.Feed(InputEvent.KeyUp(key));
        World.Frame();
    }

    /// <summary>Turns the wheel over a list.</summary>
    public static void Turn(SceneObject list, float notches)
    {
        Input.Feed(InputEvent.Wheel(list.WorldPosition, notches));
        World.Run(0.1f);
    }

    /// <summary>Waits until the round is over. One that only a timer ends is a fault.</summary>
    public void Rest()
    {
        int forced = Round.Forced;
        bool isOver = World.RunUntil(static () => Round.IsOver || GameOverUI.IsRunOver, TurnLimit);
        if (!isOver || Round.Forced != forced) throw new StuckException("a turn does not end");
        World.Frame(); // who died in the last moment of the round holds covers until now
        World.RunUntil(static () => CommonTooltipPanelBase.currentPanel != null
            || CommonTooltip.GetInstance() is not { blackMaskTween.Owner.IsShown: true }, 1); // the shade of the last window
        if (!GameOverUI.IsRunOver && Preferences.GetString("QVXStash") == "") throw new StuckException("he plays on, and the run is not saved");
    }

    private void Remember(string what)
    {
        Last.Enqueue(what);
        if (Last.Count > 8) Last.Dequeue();
    }

    private static Vector2? SpotOf(SceneObject? target)
    {
        if (target.OrNone() is not { IsShown: true } thing || thing.GetBelow<HitBox>() is not { } box) return null;
        var area = box.CanvasBounds;
        foreach (var spot in Spots)
        {
            var at = area.Center + spot * new Vector2(area.Right - area.Left, area.Top - area.Bottom);
            if (Pointer.At(at) == box.Owner) return at;
        }
        return null;
    }
}
