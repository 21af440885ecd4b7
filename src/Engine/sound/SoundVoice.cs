namespace Gorvath.Engine;

/// <summary>A clip that is being played, and the handle to change or stop it.</summary>
public sealed class SoundVoice
{
    private readonly SoundClip? clip;
    private readonly bool isLoop;
    private readonly SoundVoice? after;
    private SoundVoice? leader;
    private RenderedSound? sound;
    private long startAt;
    private long position, blockPosition, pass;
    private short[] read = []; // the part of the samples that is being heard
    private (long Pass, int Block) readFrom = (-1, 0);
    private float level = -1; // what is heard right now; below 0 before the first sample
    private volatile bool isPaused, isStopped, isOver;

    internal SoundVoice(SoundClip? clip, float volume, bool isLoop, long startAt, SoundVoice? after)
    {
        this.clip = clip;
        this.isLoop = isLoop;
        this.startAt = startAt;
        this.after = after;
        Volume = volume;
        isOver = clip is null;
    }

    /// <summary>Changes glide within some milliseconds. At 0 it runs on unheard.</summary>
    public float Volume { get; set; }

    /// <summary>Runs, or waits for its moment; false when paused, stopped or at its end.</summary>
    public bool IsPlaying => !isPaused && !isStopped && !isOver;

    /// <summary>Has ended, by itself or by <see cref="Stop"/>.</summary>
    public bool IsOver => isOver || isStopped;

    public bool IsPaused => isPaused && !IsOver;

    /// <summary>Seconds into the clip.</summary>
    public float Position => position / (float)Sound.Rate;

    public void Pause() => isPaused = true;

    public void Resume() => isPaused = false;

    public void Stop() => isStopped = true;

    /// <summary>Keeps in step with another voice, as a second layer of the same music does.</summary>
    public void Follow(SoundVoice other) => leader = other;

    /// <summary>When the clip that comes after this one begins, on the clock of the mixer; -1 while that is open.</summary>
    private long DueAt { get; set; } = -1;

    internal bool IsDone => isOver || isStopped && level <= 0;

    /// <summary>Whoever keeps the handle of an ended voice keeps no samples with it. True when they were many.</summary>
    internal bool LetGo()
    {
        bool wasMusic = sound != null && clip is { IsKept: false };
        sound = null;
        return wasMusic;
    }

    internal void Take(SoundClip rendered, RenderedSound samples)
    {
        if (rendered == clip) sound ??= samples;
    }

    /// <summary>Runs on by so many frames and adds them to the output; without one it only keeps the time.</summary>
    internal void Run(Span<float> output, long now, int count)
    {
        blockPosition = position;
        if (isOver || clip is null) return;
        bool isHeard = output.Length > 0;
        float target = isPaused || isStopped ? 0 : Volume;
        if ((isPaused || isStopped) && (level <= 0 || !isHeard))
        {
            level = MathF.Min(level, 0);
            return;
        }

        int offset = 0;
        if (position == 0 && level < 0)
        {
            if (after != null && !after.IsOver && after.DueAt < 0) return;
            if (after != null) startAt = Math.Max(startAt, after.DueAt);
            if (startAt >= now + count) return;
            offset = (int)Math.Max(startAt - now, 0);
        }
        if (isHeard && target > 0)
        {
            sound ??= clip.Demand();
            if (sound is null && level < 0 && leader is null) return; // begins as soon as it is rendered
        }
        if (leader is { IsOver: false } && leader.level >= 0) position = (leader.blockPosition + offset) % clip.Frames;

        // A clip that starts does so at once; one that is caught in the middle, and each loop, glides in.
        if (level < 0) level = isLoop || position > 0 ? 0 : target;
        if (isHeard && sound != null && (level > 0 || target > 0)) Add(output[(offset * 2)..], count - offset, target);
        level = target;
        Move(now + offset, count - offset);
    }

    private void Add(Span<float> output, int count, float target)
    {
        float step = (target - level) / count / short.MaxValue, gain = level / short.MaxValue;
        int from = (int)position;
        for (long heard = pass; count > 0; heard++)
        {
            while (count > 0 && from < clip!.Frames)
            {
                var samples = Read(heard, from);
                int size = Math.Min(count * 2, samples.Length);
                for (int i = 0; i < size; i += 2)
                {
                    output[i] += samples[i] * gain;
                    output[i + 1] += samples[i + 1] * gain;
                    gain += step;
                }
                output = output[size..];
                count -= size / 2;
                from += size / 2;
            }
            if (!isLoop) return;
            from = 0;
        }
    }

    /// <summary>The samples from a frame on, as far as they lie together.</summary>
    private ReadOnlySpan<short> Read(long heard, int from)
    {
        int block = from / PackedSamples.Block, start = block * PackedSamples.Block, length = Math.Min(PackedSamples.Block, clip!.Frames - start);
        if (readFrom != (heard, block))
        {
            if (read.Length == 0) read = new short[Math.Min(PackedSamples.Block, clip.Frames) * 2];
            sound!.Pass(heard).Read(block, read);
            readFrom = (heard, block);
        }
        return read.AsSpan((from - start) * 2, (length - from + start) * 2);
    }

    private void Move(long now, int count)
    {
        if (DueAt < 0 && position + count >= clip!.DueFrames) DueAt = now + clip.DueFrames - position;
        position += count;
        if (position < clip!.Frames) return;
        isOver = !isLoop;
        if (isOver) return;
        pass += position / clip.Frames;
        position %= clip.Frames;
    }
}
