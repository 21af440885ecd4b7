namespace Gorvath.Engine;

/// <summary>A sound on a scene object. It is heard while the object is shown, rests while it is hidden and ends with it.</summary>
public sealed class SoundSource : Component
{
    private SoundVoice? voice;
    private float volume = 1;
    private bool isPaused;

    /// <summary>Null is silent.</summary>
    public SoundClip? Clip { get; set; }
    public bool IsLoop { get; set; }

    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            if (voice != null) voice.Volume = value;
        }
    }

    /// <summary>Is heard, or waits for its moment.</summary>
    public bool IsPlaying => voice is { IsPlaying: true };

    /// <summary>Was started and has come to its end.</summary>
    public bool HasEnded => voice is { IsOver: true };

    /// <summary>Seconds into the clip.</summary>
    public float Position => voice?.Position ?? 0;

    /// <summary>Goes on after a pause, else starts from the beginning.</summary>
    /// <param name="delay">Seconds before it starts.</param>
    /// <param name="after">Starts exactly when that one's clip is over.</param>
    public void Play(float delay = 0, SoundSource? after = null)
    {
        isPaused = false;
        if (voice is { IsPaused: true })
        {
            if (IsOn) voice.Resume();
            return;
        }
        voice?.Stop();
        voice = SoundMixer.Play(Clip, volume, IsLoop, delay, after?.voice);
        if (!IsOn) voice.Pause();
    }

    public void Pause()
    {
        isPaused = true;
        voice?.Pause();
    }

    public void Stop() => voice?.Stop();

    /// <summary>Keeps in step with another layer of the same music.</summary>
    public void Follow(SoundSource leader)
    {
        if (leader.voice != null) voice?.Follow(leader.voice);
    }

    protected override void OnEnabled()
    {
        if (!isPaused) voice?.Resume();
    }

    protected override void OnDisabled() => voice?.Pause();

    protected override void OnDestroyed() => voice?.Stop();
}
