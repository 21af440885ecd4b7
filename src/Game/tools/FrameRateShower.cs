using System.Diagnostics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Counts the frames of each second of the wall clock: fewer than 60 mean that the machine can't follow.</summary>
public sealed class FrameRateShower : Component
{
    private long timeA;
    private int fps;
    private Label? label;

    /// <summary>Of the last whole second.</summary>
    public int lastFPS { get; private set; }

    protected override void OnStarted()
    {
        timeA = Stopwatch.GetTimestamp();
        Owner.KeepAcrossScenes();
        label = PixelOverlay.Make(Owner).AddLabel("", 0.8f * Screen.PixelWidth, 20, 50, 50, 24);
    }

    protected override void OnStep()
    {
        fps++;
        if (Stopwatch.GetElapsedTime(timeA).TotalSeconds <= 1) return;
        (lastFPS, fps, timeA) = (fps, 0, Stopwatch.GetTimestamp());
        label!.Text = $"FPS : {lastFPS}";
    }
}
