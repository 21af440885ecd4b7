namespace Gorvath.Engine;

/// <summary>Shows one sprite after another on the object's sprite, on real time.</summary>
public sealed class FrameSequence : Component
{
    private float time;

    public IReadOnlyList<string> Frames { get; set; } = [];
    public float FramesPerSecond { get; set; } = 12;
    public bool IsLooping { get; set; }
    public bool IsPlaying { get; private set; } = true;

    /// <summary>Runs when the last frame has had its time; not for loops.</summary>
    public Action? Finished { get; set; }

    public void Restart()
    {
        (time, IsPlaying) = (0, true);
        Show(0);
    }

    public void Stop() => IsPlaying = false;

    protected override void OnStarted() => Show(0);

    protected override void OnStep()
    {
        if (!IsPlaying || Frames.Count == 0) return;
        time += Clock.StepSeconds;
        int frame = (int)(time * FramesPerSecond);
        if (frame >= Frames.Count && !IsLooping)
        {
            IsPlaying = false;
            Finished?.Invoke();
        }
        else Show(frame % Frames.Count);
    }

    private void Show(int frame)
    {
        if (frame < Frames.Count) Owner.Need<Sprite>().SpriteName = Frames[frame];
    }
}
