namespace Gorvath.Engine;

/// <summary>
/// Changes something of its object over time, forward or in reverse. It starts switched off unless
/// <see cref="PlaysAtOnce"/> is set, and switches itself off when it has arrived.
/// </summary>
public abstract class Tween : Component
{
    private float waited;
    private int direction = 1;

    public float Duration { get; set; } = 1;

    /// <summary>Seconds before it moves, each time it is played.</summary>
    public float Delay { get; set; }
    public Easing Easing { get; set; }
    public TweenStyle Style { get; set; }

    /// <summary>Real time runs on while the game stands still.</summary>
    public bool IsRealTime { get; set; }

    /// <summary>Plays forward as soon as it starts.</summary>
    public bool PlaysAtOnce { get; set; }

    /// <summary>Plays forward from its beginning each time the object is shown.</summary>
    public bool PlaysWhenShown { get; set; }

    /// <summary>Runs each time it has arrived, at either end; not for loops.</summary>
    public Action? Finished { get; set; }

    /// <summary>From 0 to 1, before easing.</summary>
    public float Progress { get; private set; }
    public bool IsPlaying { get; private set; }

    public void PlayForward() => Play(1);
    public void PlayReverse() => Play(-1);

    /// <summary>Goes on from where it is.</summary>
    public void Play(int towards)
    {
        direction = towards;
        waited = 0;
        IsPlaying = true;
        Apply(Ease.At(Easing, Progress));
    }

    public void Stop() => IsPlaying = false;

    /// <summary>Back to the beginning (or the end), standing still.</summary>
    public void Reset(bool toEnd = false)
    {
        IsPlaying = false;
        Progress = toEnd ? 1 : 0;
        Apply(Ease.At(Easing, Progress));
    }

    protected override void OnEnabled()
    {
        if (!PlaysWhenShown) return;
        Reset();
        PlayForward();
    }

    protected override void OnStarted()
    {
        if (PlaysAtOnce && !IsPlaying) PlayForward();
    }

    protected override void OnStep()
    {
        if (!IsPlaying) return;
        float delta = IsRealTime ? Clock.StepSeconds : Clock.Delta;
        if (waited < Delay)
        {
            waited += delta;
            return;
        }
        float next = Duration <= 0 ? (direction > 0 ? 1 : 0) : Progress + direction * delta / Duration;
        bool hasArrived = direction > 0 ? next > 0.9999f : next < 0.0001f;
        if (hasArrived && Style == TweenStyle.Loop) next = direction > 0 ? next - 1 : next + 1;
        else if (hasArrived && Style == TweenStyle.PingPong) direction = -direction;
        Progress = Math.Clamp(next, 0, 1);
        if (hasArrived && Style == TweenStyle.Once) Progress = direction > 0 ? 1 : 0;
        Apply(Ease.At(Easing, Progress));
        if (!hasArrived || Style != TweenStyle.Once) return;
        IsPlaying = false;
        Finished?.Invoke();
    }

    /// <summary>0 is the start, 1 the end; some easings overshoot.</summary>
    protected abstract void Apply(float share);
}
