using Gorvath.Engine;

namespace Gorvath;

public sealed partial class AudioManager
{
    /// <summary>Effects, cries and prop sounds by their bare name.</summary>
    private readonly Dictionary<string, SoundClip> m_soundFXClips = [];

    /// <summary>Plays an effect; a loop is stopped by destroying the object of the source. Null when there is no such clip.</summary>
    public SoundSource? PlaySoundFX(string name, float volume = 1, bool dontDestroyOnLoad = false, bool loop = false, float delay = 0)
    {
        var source = PlayClip(FindClip(name, GameData.GetSoundFxPath), volume, loop, delay);
        if (dontDestroyOnLoad) source?.Owner.KeepAcrossScenes();
        return source;
    }

    public void PlayMonsterSound(string name, float volume) => PlayClip(FindClip(name, GameData.GetSoundMonsterPath), volume, loop: false, delay: 0);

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

    private static SoundSource? PlayClip(SoundClip? clip, float volume, bool loop, float delay)
    {
        if (clip is null) return null;
        var place = new SceneObject("Audio:" + clip.Name);
        var source = place.Add(new SoundSource { Clip = clip, IsLoop = loop, Volume = GameData.GetSoundEffectVolume(fromProperties: false) * volume });
        place.Add(new AudioEffect { source = source, originVolume = volume });
        source.Play(delay);
        return source;
    }
}
