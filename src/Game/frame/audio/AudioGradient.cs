/*
 * Moves a track's base volume a little on each step, and AudioBackgroundMusic turns that value
 * into what is heard. PlayGradientVolume adds one for each fade, and it removes itself at the end.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A running fade of one track. It ends with the track, or when the track is started again.</summary>
public sealed class AudioGradient : Component
{
    public required AudioManager manager;
    public required string fileName;
    public required AudioBackgroundMusic music;
    public float fromVolume;
    public float toVolume;

    /// <summary>Seconds left.</summary>
    public float time;
    public bool destroyOnEnd;

    /// <summary>Change a second.</summary>
    private float dt;

    protected override void OnStarted()
    {
        if (!music.Exists() || !music.source.Exists())
        {
            Remove();
            return;
        }
        fromVolume = Math.Clamp(fromVolume, 0, 1);
        toVolume = Math.Clamp(toVolume, 0, 1);
        music.originVolume = fromVolume * GameData.GetMusicVolume(fromProperties: false);
        // From 1 to 0 in 2 seconds gives -0.5 a second; without time, 0 avoids a division by zero.
        dt = time > 0 ? (toVolume - fromVolume) / time : 0;
    }

    protected override void OnStep()
    {
        // If PlayBG has replaced the component, leaving before StopBG keeps the restarted track
        // playing.
        if (!music.Exists())
        {
            Remove();
            return;
        }
        if (time > 0)
        {
            music.originVolume += dt * Clock.Delta * GameData.GetMusicVolume(fromProperties: false);
            time -= Clock.Delta;
        }
        if (time > 0) return;
        if (destroyOnEnd) manager.StopBG(fileName);
        Remove();
    }
}
