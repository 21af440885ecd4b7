using Gorvath.Engine;

namespace Gorvath;

/// <summary>A sound as soon as the object starts.</summary>
public sealed class PlaySoundFx : Component
{
    public SoundClip? clip;
    public float volume = 1;

    protected override void OnStarted() => AudioManager.GetInstance()?.PlaySoundFx(clip, volume);
}
