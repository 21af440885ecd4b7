using System.Runtime.InteropServices;

namespace Gorvath.Engine;

/// <summary>Renders a recipe to samples and evens out its loudness.</summary>
internal static class ClipRenderer
{
    // Decibels below full scale. Music stays under the effects, which tell what happens.
    private const float EffectLoudness = -17;
    private const float MusicLoudness = -22;

    /// <summary>A shorter tune is an effect.</summary>
    private const float MostJingle = 8;

    /// <summary>No sample goes beyond; above the knee the peaks are rounded.</summary>
    private const float Ceiling = 0.92f;
    private const float Knee = 0.6f;

    /// <summary>Leaves room for the game itself.</summary>
    private static readonly int Workers = Math.Clamp(Environment.ProcessorCount / 2, 1, 4);

    public static RenderedSound Render(SoundRecipe recipe, Func<string, SoundRecipe?> instruments)
    {
        using var scratch = new Scratch(Sound.Frames(recipe.Seconds));
        var frames = scratch.Frames;
        AddLayers(frames, recipe, Grit.Seed(recipe.Name));
        var parts = (recipe.Tune?.Parts ?? []).ToLookup(part => Need(instruments, part).IsDry);
        foreach (var part in parts[false]) AddPart(frames, recipe, part, Need(instruments, part));
        if (recipe.Wet > 0)
        {
            var room = new Room(recipe.Room);
            // A loop begins in the echo of its own end.
            if (recipe.IsLoop) room.Run(frames[Math.Max(frames.Length - Sound.Frames(recipe.Room) * 2, 0)..], 0);
            room.Run(frames, recipe.Wet);
        }
        foreach (var part in parts[true]) AddPart(frames, recipe, part, Need(instruments, part));
        if (!recipe.IsLoop) FadeEnd(frames);
        return Finish(frames, recipe);
    }

    private static SoundRecipe Need(Func<string, SoundRecipe?> instruments, TunePart part) =>
        instruments(part.Instrument) ?? throw new FormatException($"{part.Place}: there is no instrument '{part.Instrument}'");

    private static void AddLayers(Span<float> frames, SoundRecipe recipe, uint seed)
    {
        foreach (var layer in recipe.Layers)
        {
            seed += 7919;
            using var alone = new Scratch(Sound.Frames(layer.End(0)) + 1);
            new LayerRenderer(layer, seed).Render(alone.Frames, LayerRenderer.Basis, 0, 1);
            Add(frames, alone.Frames, 0, Even(alone.Frames) * layer.Volume, 0, recipe.IsLoop);
        }
    }

    /// <summary>Each different note is rendered once, several at a time, and then laid wherever it is played.</summary>
    private static void AddPart(Span<float> frames, SoundRecipe recipe, TunePart part, SoundRecipe instrument)
    {
        var sounds = part.Notes.GroupBy(static note => (note.Pitch, Length: MathF.Round(note.Length, 2)))
            .AsParallel().AsOrdered().WithDegreeOfParallelism(Workers).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(same => (Notes: same, Sound: RenderNote(instrument, same.Key.Pitch, same.Key.Length)));
        foreach (var (notes, sound) in sounds)
        {
            using var done = sound;
            float even = Even(sound.Frames) * part.Volume;
            var heard = Trim(sound.Frames, 0.0003f / MathF.Max(even, 0.0001f));
            foreach (var one in notes) Add(frames, heard, Sound.Frames(one.At) * 2, even * one.Volume, part.Pan, recipe.IsLoop);
        }
    }

    private static Scratch RenderNote(SoundRecipe instrument, float pitch, float length)
    {
        var note = new Scratch(Sound.Frames(instrument.Layers.Max(layer => layer.End(length))) + 1);
        uint seed = Grit.Seed(instrument.Name) + (uint)(pitch * 31);
        foreach (var layer in instrument.Layers) new LayerRenderer(layer, seed += 7919).Render(note.Frames, MusicScale.Hertz(pitch), length, layer.Volume);
        return note;
    }

    /// <summary>Cuts off the end that nobody hears: most notes have faded long before their time is over.</summary>
    private static ReadOnlySpan<float> Trim(ReadOnlySpan<float> frames, float silence)
    {
        int last = frames.Length - 1;
        while (last > 0 && MathF.Abs(frames[last]) < silence) last--;
        return frames[..((last | 1) + 1)];
    }

    /// <summary>What brings a sound to one common loudness, so that a volume means the same everywhere.</summary>
    private static float Even(ReadOnlySpan<float> frames)
    {
        float loudness = Loudness.Peak(frames[..Math.Min(frames.Length, Sound.Rate * 4)]);
        return loudness <= -100 ? 0 : MathF.Pow(10, (-20 - loudness) / 20);
    }

    private static void Add(Span<float> frames, ReadOnlySpan<float> sound, int start, float volume, float pan, bool isLoop)
    {
        float left = volume * MathF.Sqrt(1 - pan), right = volume * MathF.Sqrt(1 + pan);
        while (sound.Length > 0)
        {
            start = isLoop ? start % frames.Length : start;
            if (start >= frames.Length) return;
            int size = Math.Min(frames.Length - start, sound.Length);
            var target = MemoryMarshal.Cast<float, System.Numerics.Vector2>(frames.Slice(start, size));
            var source = MemoryMarshal.Cast<float, System.Numerics.Vector2>(sound[..size]);
            var sides = new System.Numerics.Vector2(left, right);
            for (int i = 0; i < target.Length; i++) target[i] += source[i] * sides;
            sound = sound[size..];
            start += size;
        }
    }

    private static void FadeEnd(Span<float> frames)
    {
        int length = Math.Min(Sound.Frames(0.015), frames.Length / 2);
        for (int i = 0; i < length; i++)
        {
            float level = i / (float)length;
            frames[frames.Length - 2 * i - 1] *= level;
            frames[frames.Length - 2 * i - 2] *= level;
        }
    }

    private static RenderedSound Finish(Span<float> frames, SoundRecipe recipe)
    {
        bool isMusic = recipe.Tune is { Seconds: > MostJingle };
        float loudness = isMusic ? Loudness.Mean(frames) : Loudness.Peak(frames);
        float wanted = loudness <= Loudness.Silence ? loudness : (isMusic ? MusicLoudness : EffectLoudness) + recipe.Loud;
        float level = loudness <= -100 ? 0 : MathF.Pow(10, (wanted - loudness) / 20);
        var samples = new short[frames.Length];
        float peak = 0;
        for (int i = 0; i < frames.Length; i++)
        {
            float value = Soften(frames[i] * level);
            frames[i] = value;
            peak = MathF.Max(peak, MathF.Abs(value));
            samples[i] = (short)(value * short.MaxValue);
        }
        return new RenderedSound(samples, isMusic || peak < Knee ? wanted : Loudness.Peak(frames), peak);
    }

    /// <summary>Short blows have peaks far above their loudness: these are rounded instead of making the blow quieter.</summary>
    private static float Soften(float value)
    {
        float size = MathF.Abs(value);
        if (size <= Knee) return value;
        const float room = Ceiling - Knee;
        return MathF.CopySign(Knee + room * MathF.Tanh((size - Knee) / room), value);
    }
}
