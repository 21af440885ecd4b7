using Gorvath.Engine;

namespace Gorvath;

public sealed partial class AudioManager
{
    /// <summary>Equal clips that begin in one frame would only be louder: they follow one another, and more than four nobody counts.</summary>
    private const float Apart = 0.055f;
    private const int MostAtOnce = 4;

    private readonly Dictionary<string, (long Frame, int Count)> begun = [];

    /// <summary>Effects, cries and prop sounds by their bare name.</summary>
    private readonly Dictionary<string, SoundClip> m_soundFXClips = [];

    /// <summary>Plays an effect; a loop is stopped by destroying the object of the source. Null when there is no such clip.</summary>
    public SoundSource? PlaySoundFX(string name, float volume = 1, bool dontDestroyOnLoad = false, bool loop = false, float delay = 0)
    {
        var source = PlayClip(FindClip(name, GameData.GetSoundFxPath), volume, loop, delay);
        if (dontDestroyOnLoad) source?.Owner.KeepAcrossScenes();
        return source;
    }

    public void PlayMonsterSound(string name, float volume, float delay = 0) =>
        PlayClip(FindClip(name, GameData.GetSoundMonsterPath), volume, loop: false, delay);

    /// <summary>Heard to its end even when the scene changes.</summary>
    public void PlayPropSound(string name, float volume = 1, float delay = 0) =>
        PlayClip(FindClip(name, GameData.GetPropSoundPath), volume, loop: false, delay)?.Owner.KeepAcrossScenes();

    /// <summary>Plays the clip of a template: a button's click, the strike of a look.</summary>
    public void PlaySoundFx(SoundClip? clip, float volume = 1, bool loop = false)
    {
        if (clip is null) return;
        if (!m_soundFXClips.TryAdd(clip.Name, clip)) clip = m_soundFXClips[clip.Name];
        PlayClip(clip, volume, loop, delay: 0);
    }

    private SoundClip? FindClip(string name, Func<string, string> path)
    {
        if (m_soundFXClips.TryGetValue(name, out var known)) return known;
        var clip = Sounds.Find(path(name));
        if (clip != null) m_soundFXClips[name] = clip;
        return clip;
    }

    private SoundSource? PlayClip(SoundClip? clip, float volume, bool loop, float delay)
    {
        if (clip is null) return null;
        if (!loop)
        {
            var (frame, count) = begun.GetValueOrDefault(clip.Name);
            if (frame != Clock.Frame) count = 0;
            if (count == MostAtOnce) return null;
            begun[clip.Name] = (Clock.Frame, count + 1);
            delay += count * Apart;
            clip = clip.NextTake();
        }
        var place = new SceneObject("Audio:" + clip.Name);
        var source = place.Add(new SoundSource { Clip = clip, IsLoop = loop, Volume = GameData.GetSoundEffectVolume(fromProperties: false) * volume });
        place.Add(new AudioEffect { source = source, originVolume = volume });
        source.Play(delay);
        return source;
    }
}
