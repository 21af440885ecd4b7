namespace Gorvath;

/// <summary>Which music belongs to which place.</summary>
public sealed partial class AudioManager
{
    public void PlayCartoonBg()
    {
        StopBGWithout("KeepNothing");
        PlayBG("KeepNothing", 1, loop: false, play: true);
    }

    /// <summary>The second layer is silent until the town fades it in.</summary>
    public void PlayMainBg() => PlayLayers("mainbg", "mainbg2");

    public void PlayBattleBg() => PlayOnly("middleofnowhere");

    public void PlayBattleBg2() => PlayLayers("Rainning_Heart_BG", "Rainning_Heart_FG");

    public void PlayBattleBg3() => PlayOnly("NT1");

    public void PlayMenuBg() => PlayOnly("Desertsound");

    public void PlayArenaBg() => PlayOnly("Arena1");

    public void PlayBurg1Bg() => PlayOnly("newsroom", 0.8f);

    public void PlayRainman() => PlayOnly("rainman");

    public void PlayBarin() => PlayOnly("barin");

    // Not stopping the others lets the caller fade them out.

    public void PlayIntothegrooveBg(bool stopOther) => PlayNext("intothegroove", stopOther);

    public void PlayLv11Bg(bool stopOther) => PlayNext("LV10", stopOther);

    public void PlayLv20Bg(bool stopOther) => PlayNext("20bgm", stopOther);

    public void PlayLv40Bg(bool stopOther) => PlayNext("DC41", stopOther);

    public void PlayDesertSound(bool stopOther) => PlayNext("Desertsound", stopOther);

    /// <summary>The last boss: an opening, and a loop that takes over in the sample in which it ends.</summary>
    public void PlayLv50Bg()
    {
        StopAllBG();
        var opening = PlayBG("M1", 0.5f, loop: false, play: true);
        PlayBG("M2", 0.5f, loop: true, play: false).Play(after: opening);
    }

    public void PlaySubSceneBg()
    {
        PauseBGWithout(HeartBeat);
        PlayBG("lildungeon", 1, loop: true, play: true);
    }

    public void ResumeBGOutSubscene()
    {
        StopBG("lildungeon");
        ResumeBGWithout();
    }

    private void PlayOnly(string name, float volume = 1)
    {
        StopBGWithout(name);
        PlayBG(name, volume, loop: true, play: true);
    }

    private void PlayNext(string name, bool stopOther)
    {
        if (stopOther) StopBGWithout(name);
        bool isNew = GetBgSourceByName(name) is null;
        var next = PlayBG(name, 1, loop: true, play: true);
        if (!isNew) return;
        // The music of neighbouring floors shares pace and length, so that the new one falls into step while both are heard.
        foreach (var other in m_bgSources.Values)
        {
            if (other.source != next && other.source.Clip?.Length == next.Clip?.Length) next.Follow(other.source);
        }
    }

    private void PlayLayers(string heard, string silent)
    {
        StopBGWithout(heard, silent);
        var leader = PlayBG(heard, 1, loop: true, play: true);
        PlayBG(silent, 0, loop: true, play: true).Follow(leader);
    }
}
