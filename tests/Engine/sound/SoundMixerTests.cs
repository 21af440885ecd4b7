/*
 * Mixes sounds into arrays, without a device, and checks their timing, loudness and smoothness.
 * The static constructor reads the recipes once for all tests, Clip finds one by name, and
 * SoundMixer.Play starts it. Time then passes in one of two ways: Mix asks for samples and moves
 * the voices on by that much, or World.Run moves them on with the frames.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public class SoundMixerTests : GameTest
{
    /// <summary>
    /// The click starts without attack, so its first sound marks its start. Chime and knock differ
    /// in how the pitch is written: the note keeps it in all four takes, the bare number lets it
    /// vary. In the duet one organ plays in passes 1 and 3, the other only in pass 3, and nobody in
    /// pass 2.
    /// </summary>
    static SoundMixerTests() => Sounds.Read("Test/", "test.txt", """
        click time=0.5      # half a second with a tone at its very beginning
          sine pitch=1000 time=0.5 fall=0 attack=0
        hum loop time=1
          sine pitch=200 time=1 fall=0 attack=0 release=0
        chime takes=4
          sine pitch=a4 time=0.1
        knock takes=4
          sine pitch=440 time=0.1
        duet loop key=c-major tempo=240 room=0.2,0.2
          chords
            A  c c c c
          organ  pass=13
            A  c4 - - -
          organ  pass=3
            A  c5 - - -
        """);

    private static SoundClip Clip(string name) => Sounds.Find("Test/" + name)!;

    /// <summary>
    /// Two values a frame, left and right, hence twice the length.
    /// </summary>
    private static float[] Mix(float seconds)
    {
        var frames = new float[Sound.Frames(seconds) * 2];
        SoundMixer.Mix(frames);
        return frames;
    }

    /// <summary>
    /// Halving turns the index in the array into a frame. In complete silence -1 / 2 gives 0.
    /// </summary>
    private static int FirstHeard(float[] frames, int from = 0) => Array.FindIndex(frames, from, static value => value != 0) / 2;

    [Fact]
    public void Follows_in_the_very_sample_in_which_the_other_ends()
    {
        Clip("click").Render();
        Clip("hum").Render();
        var first = SoundMixer.Play(Clip("click"), delay: 0.1f);
        // At volume 0 it cannot disturb the search for the first sound of the click. The click
        // lasts from 0.1 to 0.6 s, so at 0.35 s this one is still at 0, and at 1.1 s it is at 0.5.
        var second = SoundMixer.Play(Clip("hum"), volume: 0, isLoop: true, after: first);
        Assert.Equal(Sound.Frames(0.1), FirstHeard(Mix(0.35f)), tolerance: 2);
        Assert.Equal(0, second.Position);
        Mix(0.75f);
        Assert.False(first.IsPlaying);
        Assert.Equal(0.5f, second.Position, 4); // 1.1 seconds have passed
    }

    [Fact]
    public void Keeps_the_time_without_a_device()
    {
        var once = SoundMixer.Play(Clip("click"), delay: 0.25f);
        var after = SoundMixer.Play(Clip("hum"), isLoop: true, after: once);
        World.Run(0.5f);
        Assert.True(once.IsPlaying);
        // By now 0.25 s of the click have been played, after the delay of 0.25. The pause must
        // hold it there for two seconds and hold back the hum that waits for its end.
        once.Pause();
        World.Run(2);
        Assert.Equal(0.25f, once.Position, 3);
        once.Resume();
        World.Run(0.5f);
        Assert.True(once.IsOver);
        Assert.Equal(0.25f, after.Position, 3);
    }

    [Fact]
    public void Many_loud_sounds_dont_crackle()
    {
        Clip("click").Render();
        // Forty equal sounds start together, and their plain sum would go far beyond full scale.
        // The mixer has to turn them down rather than cut them off.
        for (int i = 0; i < 40; i++) SoundMixer.Play(Clip("click"));
        var frames = Mix(0.4f);
        Assert.All(frames, static value => Assert.InRange(value, -1, 1));
        int flat = 0; // samples that were cut off at full scale; the first moments may have some
        for (int i = Sound.Frames(0.02) * 2; i < frames.Length; i++) flat += MathF.Abs(frames[i]) > 0.99f ? 1 : 0;
        Assert.Equal(0, flat);
    }

    [Fact]
    public void Volumes_glide_and_loops_close()
    {
        Clip("hum").Render();
        var hum = SoundMixer.Play(Clip("hum"), isLoop: true);
        // The loop lasts one second, so this passes its seam twice.
        var frames = Mix(2.5f).ToList();
        hum.Volume = 0.2f;
        frames.AddRange(Mix(0.1f));
        hum.Stop();
        frames.AddRange(Mix(0.1f));
        float step = 0;
        // Two entries back is the same side one frame earlier. A click at the seam, at the change
        // of volume or at the stop would show as a large step; the lower limit proves that
        // anything was heard.
        for (int i = 2; i < frames.Count; i++) step = MathF.Max(step, MathF.Abs(frames[i] - frames[i - 2]));
        Assert.InRange(step, 0.001f, 0.05f); // a sine of 200 Hz moves no faster
    }

    [Fact]
    public void Each_pass_of_a_tune_follows_without_a_seam()
    {
        SoundRecipes.Load(); // the organ
        var sound = Clip("duet").Render();
        sound.Complete(Clip("duet").Recipe);
        var voice = SoundMixer.Play(Clip("duet"), isLoop: true);
        // The voice gets the completed sound before the first Mix, so all passes can be heard from
        // the start.
        voice.Take(Clip("duet"), sound);
        var passes = new List<float[]>();
        for (int i = 0; i < 4; i++) passes.Add(Mix(4));
        float step = 0;
        var all = passes.SelectMany(static pass => pass).ToArray();
        for (int i = 2; i < all.Length; i++) step = MathF.Max(step, MathF.Abs(all[i] - all[i - 2]));
        Assert.InRange(step, 0.001f, 0.1f);
        Assert.InRange(passes[1][..1000].Max(), 0.01f, 1); // the first pass rings on into the second, in which nobody plays
        // A pass has Frames(8) entries for its four seconds, since there are two a frame. The
        // slice therefore runs from 0.5 to 3.5 s and leaves out the ringing at the start.
        float[] loud = [.. passes.Select(static pass => pass[Sound.Frames(1)..Sound.Frames(7)].Max())];
        Assert.InRange(loud[1], 0, 0.001f);
        Assert.True(loud[2] > 1.2f * loud[0], "two should be louder than one");
        // The fourth pass begins the cycle of three again and sounds like the first.
        Assert.Equal(loud[0], loud[3], 0.001f);
    }

    /// <summary>Music sounds below the takes, and it does not change its key.</summary>
    [Theory]
    [InlineData("chime", 1)]
    [InlineData("knock", 4)]
    public void What_is_written_as_a_note_stays_in_tune(string name, int expected) =>
        Assert.Equal(expected, Enumerable.Range(0, 4).Select(_ => string.Join(' ', Clip(name).NextTake().Render().Pass(0).ToArray())).Distinct().Count());

    [Fact]
    public void A_broken_recipe_is_silent_and_names_its_line()
    {
        Sounds.Read("Test/", "test.txt", "broken\n  sine pich=1000 time=1");
        Assert.Null(Sounds.Find("Test/broken"));
        Assert.Contains("test.txt(2): there is no option 'pich'", Assert.Single(Errors));
        Errors.Clear();
    }
}
