/*
 * Drives an AudioManager in an otherwise empty world and moves time on by hand. Music is looked up
 * by track name in the manager, while effects are root objects of their own, counted by the start
 * of their names. A track can be replaced by a new source under the same name, so tests that care
 * about this keep the old source and compare.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public class AudioManagerTests : GameTest
{
    private readonly AudioManager audio;

    public AudioManagerTests() => audio = new SceneObject("AudioManager").Add<AudioManager>();

    /// <summary>
    /// Asks the manager each time, so it gives the source of this moment. It fails if there is no
    /// track of that name.
    /// </summary>
    private SoundSource Track(string name) => audio.GetBgSourceByName(name)!.source;

    private static int Effects => World.Roots.Count(static root => root.Name.StartsWith("Audio:", StringComparison.Ordinal));

    [Fact]
    public void Music_that_goes_on_is_not_started_anew()
    {
        audio.PlayMainBg();
        World.Run(2);
        audio.PlayHuh();
        var main = Track("mainbg");
        var heart = Track("heartbeat");
        // A value that a fresh heartbeat does not have, so the 0 further down proves that the
        // track was made anew.
        audio.GetHeartBg()!.originVolume = 1;
        audio.PlayMainBg();
        World.Run(1);
        Assert.Same(main, Track("mainbg"));
        Assert.True(main.IsPlaying);
        Assert.False(heart.Exists());
        Assert.Equal(0, audio.GetHeartBg()!.originVolume); // beats anew, unheard
        Assert.True(Track("heartbeat").IsPlaying);

        audio.PlayBattleBg3();
        World.Frame();
        Assert.Null(audio.GetBgSourceByName("mainbg"));
        Assert.False(main.Exists());
    }

    [Fact]
    public void A_fade_reaches_the_setting_and_takes_the_old_track_away()
    {
        GameData.SetMusicVolume(0.5f);
        audio.PlayBurg1Bg();
        World.Run(3.3f);
        audio.PlayIntothegrooveBg(stopOther: false);
        // The numbers are start volume, end volume and seconds. The track that fades out is
        // removed at its end, the other one stays.
        audio.PlayGradientVolume("newsroom", 0.8f, 0, 2, destoryOnEnd: true);
        audio.PlayGradientVolume("intothegroove", 0, 1, 2, destoryOnEnd: false);
        World.Run(1);
        Assert.Equal(Track("newsroom").Position, Track("intothegroove").Position); // in step
        // The volume aimed at is scaled by the music setting: halfway from 0 to 1 at a setting of
        // 0.5 gives 0.25, and the end gives 0.5.
        Assert.Equal(0.25f, audio.GetBgSourceByName("intothegroove")!.originVolume, 0.01f);
        Assert.NotNull(audio.GetBgSourceByName("newsroom"));
        World.Run(1.1f);
        Assert.Null(audio.GetBgSourceByName("newsroom"));
        Assert.Equal(0.5f, audio.GetBgSourceByName("intothegroove")!.originVolume, 0.01f);
        Assert.Equal(0.25f, Track("intothegroove").Volume, 0.01f);
    }

    [Fact]
    public void Equal_clips_of_one_frame_follow_one_another_and_four_are_enough()
    {
        World.Run(1);
        for (int i = 0; i < 6; i++) audio.PlayAttackBlock();
        audio.PlayHuh();
        // Four of the six equal clips and the one other. The limit counts within a frame, so after
        // the next frame one more is let through.
        Assert.Equal(5, Effects);
        World.Frame();
        audio.PlayAttackBlock();
        Assert.Equal(6, Effects);
    }

    [Fact]
    public void The_clock_of_the_carnival_ticks_on_the_beat()
    {
        audio.PlayBurg1Bg();
        World.Run(3.3f);
        var clock = audio.PlayTiktok()!;
        World.Run(1);
        // The clock starts where the music is within its beat. If its clip lasted one second and
        // the music stood at 4.3, it would be at 0.3.
        Assert.Equal(Track("newsroom").Position % clock.Clip!.Length, clock.Position, 0.01f);
    }

    [Fact]
    public void Starting_a_track_ends_its_fade()
    {
        audio.PlayLv11Bg(stopOther: true);
        audio.PlayGradientVolume("LV10", 1, 0, 1, destoryOnEnd: true);
        World.Run(0.5f);
        // Comes in the middle of the fade. If the fade went on, it would end at 0 and take the
        // track away, and the lookup below would find nothing.
        audio.PlayLv11Bg(stopOther: true);
        World.Run(2);
        Assert.Equal(1, audio.GetBgSourceByName("LV10")!.originVolume);
    }

    [Fact]
    public void A_side_level_pauses_the_music()
    {
        audio.PlayLv50Bg();
        World.Run(1);
        audio.PlaySubSceneBg();
        World.Run(1);
        Assert.False(Track("M1").IsPlaying);
        Assert.True(Track("lildungeon").IsPlaying);
        audio.ResumeBGOutSubscene();
        Assert.Null(audio.GetBgSourceByName("lildungeon"));
        Assert.True(Track("M1").IsPlaying);

        // Long enough for M1 to play to its end, after which resuming has to go on with M2.
        World.Run(Track("M1").Clip!.Length + 8);
        Assert.True(Track("M1").HasEnded);
        audio.PlaySubSceneBg();
        audio.ResumeBGOutSubscene();
        Assert.False(Track("M1").IsPlaying); // the opening was heard already
        Assert.True(Track("M2").IsPlaying);
    }

    [Fact]
    public void Effects_go_by_themselves_and_loops_stay()
    {
        Scenes.Register("next", static () => { });
        audio.PlayWrong();
        var ticking = audio.PlayTiktok()!;
        World.Run(5);
        // The single sound has ended and removed itself; the ticking loops and stays until its
        // owner is destroyed.
        Assert.Equal(1, Effects);
        ticking.Owner.Destroy();
        Assert.Equal(0, Effects);

        audio.PlayBattleBegin();
        audio.PlayLvlUP();
        Scenes.Load("next");
        World.Frame();
        // Of the two effects, only the one for the beginning battle outlives the change of scene.
        Assert.Equal("Audio:battle_begin", Assert.Single(World.Roots, static root => root.Name.StartsWith("Audio:", StringComparison.Ordinal)).Name);
    }

    [Fact]
    public void What_is_missing_is_silent()
    {
        Assert.Null(audio.PlaySoundFX("no such effect"));
        audio.PlayMonsterCry("");
        audio.PlayPropSound("");
        Assert.Equal(0, Effects);
        // A track without a clip still gets its entry under the name, and running on with it must
        // not throw.
        audio.PlayBG("no such track", 1, loop: true, play: true);
        World.Run(1);
        Assert.NotNull(audio.GetBgSourceByName("no such track"));
    }

    [Fact]
    public void An_armed_explosion_is_still_while_the_game_over_screen_shows()
    {
        var source = audio.PlayPinPom()!;
        source.Get<AudioEffect>()!.pauseWhenGameOver = true;
        // This flag is static and would reach into other tests, so it has to be false again at the
        // end.
        AudioEffect.isGameOver = true;
        World.Run(0.1f);
        Assert.False(source.IsPlaying);
        AudioEffect.isGameOver = false;
        World.Run(0.1f);
        Assert.True(source.IsPlaying);
    }

    /// <summary>A cue whose clip has no recipe would be silent for ever, and nobody would be told.</summary>
    [Fact]
    public void Every_cue_is_heard()
    {
        var silent = new List<string>();
        foreach (var cue in typeof(AudioManager).GetMethods().Where(static method => method.Name.StartsWith("Play", StringComparison.Ordinal)))
        {
            var arguments = cue.GetParameters();
            // Cues that need a name or another object cannot be called blindly and are left out.
            // Those without parameters, or with only numbers and switches, are tried.
            if (arguments.Any(static one => one.ParameterType != typeof(float) && one.ParameterType != typeof(bool))) continue;
            // Clears the music of the cue before, whose tracks would otherwise count for this one.
            audio.StopAllBG();
            int before = Effects;
            cue.Invoke(audio, [.. arguments.Select(static one => one.ParameterType == typeof(bool) ? (object)true : 0f)]);
            var tracks = audio.Owner.All<SoundSource>().ToList();
            // A cue counts as silent if one of its tracks has no clip, or if it brought neither a
            // track nor a new effect.
            if (tracks.Any(static track => track.Clip is null) || tracks.Count == 0 && Effects == before) silent.Add(cue.Name);
        }
        Assert.Empty(silent);
    }
}
