/*
 * Starts the game as a process of its own on a virtual display and judges it by its picture alone.
 * Look gives the colours of fixed points; Colours counts the different ones, and Changed gives the
 * share that differs between two looks. Waits repeats such a question until it is true or the time
 * is up.
 */
using System.Diagnostics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>The game as a player starts it: a program of its own, a window, a mouse.</summary>
public sealed class WindowTests : GameTest
{
    /// <summary>GORVATH_PROGRAM names a published one.</summary>
    private static readonly string Game = Environment.GetEnvironmentVariable("GORVATH_PROGRAM") ?? Path.Combine(AppContext.BaseDirectory, "gorvath");

    [WindowFact]
    public void The_window_shows_the_title_and_its_button_leads_on()
    {
        // This must be saved before the start, as the other process shares no memory with the
        // test, just the folder.
        GameData.hasCartoonShowed = true;
        Preferences.Save();
        using var display = new VirtualDisplay();
        using var game = display.Start(Game, Storage.Folder);
        try
        {
            Assert.True(Waits(() => Colours(display.Look()) > 30), "no logo");
            Assert.True(Waits(() => Colours(display.Look()) > 500), "no title");
            Thread.Sleep(1500);
            int[] title = display.Look();
            Thread.Sleep(500);
            // Up to 0.3 of the points may differ here, so the click below has to change more than
            // 0.6 to count.
            Assert.InRange(Changed(title, display.Look()), 0, 0.3); // it stands, apart from its sparks

            // A second program with the same folder must end by itself within ten seconds and
            // leave the first one running.
            using (var second = display.Start(Game, Storage.Folder))
            {
                Assert.True(second.WaitForExit(10_000), "a second program stays");
                Assert.False(game.HasExited);
            }

            display.Click(VirtualDisplay.Width / 2, 714);
            Assert.True(Waits(() => Changed(title, display.Look()) > 0.6), "the button does nothing");
        }
        finally
        {
            game.Kill();
            game.WaitForExit();
        }
    }

    private static bool Waits(Func<bool> condition)
    {
        // Asks at once and then again after pauses of 100 ms, for about 25 seconds.
        for (var watch = Stopwatch.StartNew(); watch.Elapsed.TotalSeconds < 25; Thread.Sleep(100))
        {
            if (condition()) return true;
        }
        return false;
    }

    private static int Colours(int[] look) => look.Distinct().Count();

    /// <summary>
    /// Both looks have the same points in the same order. If 1808 of 7232 differ, this is 0.25.
    /// </summary>
    private static double Changed(int[] before, int[] after) => before.Zip(after).Count(static pair => pair.First != pair.Second) / (double)before.Length;
}
