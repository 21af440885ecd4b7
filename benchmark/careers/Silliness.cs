/*
 * Feeds random clicks and keys into the game, a short fit at a time, until the budget of the run
 * is spent. Act is called once per look and mostly does nothing; the choices come from the Chance
 * passed in.
 */
using System.Numerics;
using Gorvath.Engine;
using Keys = Gorvath.Engine.Key;

namespace Gorvath.Benchmark;

/// <summary>Clicks and keys that make no sense, now and then. He never leaves the run by them.</summary>
internal sealed class Silliness(Hand hand, Chance choice, int clicks)
{
    /// <summary>Looks between two fits of it.</summary>
    private const int Sense = 3, LongestFit = 4;

    private static readonly Keys[] keys = [Keys.B, Keys.Tab, Keys.Return, Keys.D1, Keys.D2, Keys.D3, Keys.Q, Keys.W, Keys.E, Keys.Space];

    /// <summary>
    /// Checked only before a fit, so the last one may overdraw it: with 1 left, a fit of 4 ends at
    /// -3.
    /// </summary>
    private int left = clicks;

    public void Act()
    {
        if (left <= 0 || choice.Range(0, Sense) != 0) return;
        for (int fit = choice.Range(1, LongestFit + 1); fit > 0 && !GameOverUI.IsRunOver; fit--, left--)
        {
            if (choice.Range(0, 6) == 0) hand.Press(choice.Pick(keys));
            else
            {
                var half = new Vector2(Screen.CanvasWidth, 384) / 2;
                var place = new Vector2(choice.Range(-half.X, half.X), choice.Range(-half.Y, half.Y));
                hand.ClickAt(place, choice.Range(0, 4) == 0 ? Input.RightButton : Input.LeftButton);
            }
            // Settings are closed at once, before another random click can land in them.
            if (CommonTooltipPanelBase.currentPanel is CommonTooltipSetting) hand.Press(Keys.Escape);
            if (choice.Range(0, 2) == 0) World.Run(choice.Range(0f, 0.5f));
        }
    }
}
