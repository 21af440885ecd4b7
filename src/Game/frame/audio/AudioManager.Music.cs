using Gorvath.Engine;

namespace Gorvath;

public sealed partial class AudioManager
{
    /// <summary>Beats in every level, and is heard while the hero is close to death.</summary>
    private const string HeartBeat = "heartbeat";

    private readonly Dictionary<string, AudioBackgroundMusic> m_bgSources = [];

    /// <summary>Starts a track, or gives a running one a new volume without starting it anew.</summary>
    public SoundSource PlayBG(string fileName, float volume, bool loop, bool play)
    {
        SoundSource source;
        if (m_bgSources.TryGetValue(fileName, out var old))
        {
            source = old.source;
            old.Remove(); // and with it whatever fade ran on it
        }
        else source = Owner.Add(new SoundSource { Clip = Sounds.Find(GameData.GetSoundBgPath(fileName)), IsLoop = loop });
        source.Volume = GameData.GetMusicVolume(fromProperties: false) * volume;
        m_bgSources[fileName] = Owner.Add(new AudioBackgroundMusic { source = source, originVolume = volume });
        if (play && !source.IsPlaying) source.Play();
        if (!m_bgSources.ContainsKey(HeartBeat)) PlayHeartBg();
        return source;
    }

    public void StopBG(string bgName)
    {
        if (!m_bgSources.Remove(bgName, out var music)) return;
        music.source.Stop();
        music.source.Remove();
    }

    public void StopBGWithout(params string[] fileNames)
    {
        foreach (string name in Without(fileNames)) StopBG(name);
    }

    public void PauseBGWithout(params string[] fileNames)
    {
        foreach (string name in Without(fileNames)) m_bgSources[name].source.Pause();
    }

    /// <summary>A track that is to be heard once and has come to its end stays silent.</summary>
    public void ResumeBGWithout(params string[] fileNames)
    {
        foreach (string name in Without(fileNames))
        {
            var source = m_bgSources[name].source;
            if (!source.IsPlaying && !source.HasEnded) source.Play();
        }
    }

    public void StopAllBG() => StopBGWithout();

    public AudioBackgroundMusic? GetBgSourceByName(string bgName) => m_bgSources.GetValueOrDefault(bgName);

    public AudioBackgroundMusic? GetHeartBg() => GetBgSourceByName(HeartBeat);

    public void PlayHeartBg() => PlayBG(HeartBeat, 0, loop: true, play: true);

    public void ResetBgSoundToMax()
    {
        foreach (var (name, music) in m_bgSources)
        {
            if (name != HeartBeat) music.originVolume = 1;
        }
    }

    /// <summary>Fades a track; for a cross-fade start the new track first, then fade both.</summary>
    public void PlayGradientVolume(string fileName, float fromVolume, float toVolume, float time, bool destoryOnEnd)
    {
        if (GetBgSourceByName(fileName) is not { } music) return;
        Owner.Add(new AudioGradient
        {
            manager = this, fileName = fileName, music = music,
            fromVolume = fromVolume, toVolume = toVolume, time = time, destroyOnEnd = destoryOnEnd,
        });
    }

    private string[] Without(string[] fileNames) => [.. m_bgSources.Keys.Except(fileNames)];
}
