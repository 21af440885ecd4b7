namespace Gorvath.Engine;

/// <summary>
/// Plays clips. The sound device pulls the samples on its own thread; while there is none, the frames of the game
/// move the voices on, so that everything that waits for a sound goes on in silence.
/// </summary>
public static class SoundMixer
{
    /// <summary>Frames between two looks at the volumes: changes glide over 6 ms.</summary>
    private const int Block = 256;
    private const float Ceiling = 0.95f;

    /// <summary>The usual level: a hard blow over loud music still fits, and nothing has to duck.</summary>
    private const float Usual = 0.75f;

    /// <summary>Game frames without a pull after which a device counts as dead.</summary>
    private const int Patience = 30;

    private static readonly Lock Gate = new();
    private static readonly List<SoundVoice> Voices = [];
    private static long now;
    private static float gain = Usual;
    private static int unheard = Patience;
    private static volatile bool hasFaded;

    /// <summary>Null in tests and tools.</summary>
    internal static SoundOutput? Output { get; set; }

    /// <summary>Starts a clip. Without one it is a voice that has ended.</summary>
    /// <param name="delay">Seconds before it starts.</param>
    /// <param name="after">Starts in the very sample in which that one's <see cref="SoundClip.Length"/> is over.</param>
    public static SoundVoice Play(SoundClip? clip, float volume = 1, bool isLoop = false, float delay = 0, SoundVoice? after = null)
    {
        Output?.Open();
        lock (Gate)
        {
            var voice = new SoundVoice(clip, volume, isLoop, now + Sound.Frames(MathF.Max(delay, 0)), after);
            if (clip != null) Voices.Add(voice);
            return voice;
        }
    }

    /// <summary>Called once a frame; moves the voices when no device does.</summary>
    internal static void Advance(float seconds)
    {
        if (unheard < Patience)
        {
            unheard++;
            return;
        }
        if (Voices.Count == 0) return;
        lock (Gate) Run([], Sound.Frames(seconds));
    }

    /// <summary>Fills the frames with all that is heard now. Runs on the thread of the device.</summary>
    internal static void Mix(Span<float> frames)
    {
        frames.Clear();
        unheard = 0;
        lock (Gate)
        {
            for (int start = 0; start < frames.Length; start += Block * 2)
            {
                var part = frames[start..Math.Min(start + Block * 2, frames.Length)];
                Run(part, part.Length / 2);
                Limit(part);
            }
        }
    }

    /// <summary>Whether music has ended since the last call: its samples can be collected.</summary>
    internal static bool TakeFaded()
    {
        bool has = hasFaded;
        hasFaded = false;
        return has;
    }

    /// <summary>Ends all voices.</summary>
    internal static void Reset()
    {
        lock (Gate)
        {
            foreach (var voice in Voices) voice.Stop();
            Voices.Clear();
            unheard = Patience;
        }
    }

    /// <summary>Hands fresh samples to the voices that wait for them.</summary>
    internal static void Deliver(SoundClip clip, RenderedSound sound)
    {
        lock (Gate)
        {
            foreach (var voice in Voices) voice.Take(clip, sound);
        }
    }

    private static void Run(Span<float> output, int count)
    {
        foreach (var voice in Voices) voice.Run(output, now, count);
        now += count;
        Voices.RemoveAll(static voice =>
        {
            if (!voice.IsDone) return false;
            hasFaded |= voice.LetGo();
            return true;
        });
    }

    /// <summary>Many sounds at once are turned down together and rise again slowly; what still sticks out is rounded.</summary>
    private static void Limit(Span<float> part)
    {
        float peak = 0;
        foreach (float value in part) peak = MathF.Max(peak, MathF.Abs(value));
        float wanted = peak * Usual > Ceiling ? Ceiling / peak : Usual;
        float next = wanted < gain ? wanted : MathF.Min(gain + 0.01f * (Usual - gain) + 0.0001f, wanted);
        float step = (next - gain) / (part.Length / 2);
        for (int i = 0; i < part.Length; i += 2)
        {
            gain += step;
            part[i] = Math.Clamp(part[i] * gain, -1, 1);
            part[i + 1] = Math.Clamp(part[i + 1] * gain, -1, 1);
        }
        gain = next;
    }
}
