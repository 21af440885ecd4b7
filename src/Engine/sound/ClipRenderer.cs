using System.Numerics;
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
        int before = Echo(recipe);
        using var scratch = new Scratch(before + Sound.Frames(recipe.Seconds));
        AddAll(scratch.Frames, -before, recipe, instruments);
        var frames = scratch.Frames[(before * 2)..];
        if (!recipe.IsLoop) FadeEnd(frames);
        return Finish(frames, recipe);
    }

    /// <summary>Renders a later pass of a tune, in which other instruments rest.</summary>
    /// <param name="level">The factor of the first pass.</param>
    public static PackedSamples RenderPass(int pass, float level, SoundRecipe recipe, Func<string, SoundRecipe?> instruments)
    {
        int before = Echo(recipe), length = Sound.Frames(recipe.Seconds);
        using var scratch = new Scratch(before + length);
        AddAll(scratch.Frames, pass * length - before, recipe, instruments);
        var frames = scratch.Frames[(before * 2)..];
        foreach (ref float value in frames) value = Soften(value * level);
        return PackedSamples.Pack(frames);
    }

    /// <summary>A loop begins in the echo of its own end: so many frames are rendered before those that are wanted.</summary>
    private static int Echo(SoundRecipe recipe) => recipe is { IsLoop: true, Wet: > 0 } ? Sound.Frames(recipe.Room) : 0;

    private static void AddAll(Span<float> frames, int start, SoundRecipe recipe, Func<string, SoundRecipe?> instruments)
    {
        AddLayers(frames, start, recipe, Grit.Seed(recipe.Name) + (uint)recipe.Take * 104729);
        var parts = (recipe.Tune?.Parts ?? []).ToLookup(part => Need(instruments, part).IsDry);
        foreach (var part in parts[false]) AddPart(frames, start, recipe, part, Need(instruments, part));
        if (recipe.Wet > 0) new Room(recipe.Room).Run(frames, recipe.Wet);
        foreach (var part in parts[true]) AddPart(frames, start, recipe, part, Need(instruments, part));
    }

    private static SoundRecipe Need(Func<string, SoundRecipe?> instruments, TunePart part) =>
        instruments(part.Instrument) ?? throw new FormatException($"{part.Place}: there is no instrument '{part.Instrument}'");

    private static void AddLayers(Span<float> frames, int start, SoundRecipe recipe, uint seed)
    {
        int turn = recipe.IsLoop ? Sound.Frames(recipe.Seconds) : 0;
        float pitch = LayerRenderer.Basis * MathF.Pow(2, recipe.Take / 36f); // a third of a half tone for each take; what is written as a note stays in tune
        foreach (var layer in recipe.Layers)
        {
            seed += 7919;
            using var alone = new Scratch(Sound.Frames(layer.End(0)) + 1);
            new LayerRenderer(layer, seed).Render(alone.Frames, layer.Pitch is { IsTuned: true } ? LayerRenderer.Basis : pitch, 0, 1);
            Add(frames, alone.Frames, -start, Even(alone.Frames) * layer.Volume, 0, turn);
        }
    }

    /// <summary>Each different note is rendered once, several at a time, and then laid wherever it is played.</summary>
    private static void AddPart(Span<float> frames, int start, SoundRecipe recipe, TunePart part, SoundRecipe instrument)
    {
        int turn = recipe.IsLoop ? Sound.Frames(recipe.Seconds) * recipe.Tune!.Passes : 0, end = start + frames.Length / 2;
        var heard = part.Notes.Where(note => turn == 0 || First(Sound.Frames(note.At) - start, Sound.Frames(End(instrument, note.Length)), turn) < end - start);
        var sounds = heard.GroupBy(static note => (note.Pitch, Length: MathF.Round(note.Length, 2)))
            .AsParallel().AsOrdered().WithDegreeOfParallelism(Workers).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(same => (Notes: same, Sound: RenderNote(instrument, same.Key.Pitch, same.Key.Length)));
        foreach (var (notes, sound) in sounds)
        {
            using var done = sound;
            float even = Even(sound.Frames) * part.Volume;
            var loud = Trim(sound.Frames, 0.0003f / MathF.Max(even, 0.0001f));
            foreach (var one in notes) Add(frames, loud, Sound.Frames(one.At) - start, even * one.Volume, part.Pan, turn);
        }
    }

    private static Scratch RenderNote(SoundRecipe instrument, float pitch, float length)
    {
        var note = new Scratch(Sound.Frames(End(instrument, length)) + 1);
        uint seed = Grit.Seed(instrument.Name) + (uint)(pitch * 31);
        foreach (var layer in instrument.Layers) new LayerRenderer(layer, seed += 7919).Render(note.Frames, MusicScale.Hertz(pitch), length, layer.Volume);
        return note;
    }

    private static float End(SoundRecipe instrument, float note) => instrument.Layers.Max(layer => layer.End(note));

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

    /// <param name="start">Where it begins; what lies before the first frame is not heard.</param>
    /// <param name="turn">It is heard again after so many frames; 0 is once.</param>
    private static void Add(Span<float> frames, ReadOnlySpan<float> sound, int start, float volume, float pan, int turn)
    {
        var all = MemoryMarshal.Cast<float, Vector2>(frames);
        var source = MemoryMarshal.Cast<float, Vector2>(sound);
        var sides = volume * new Vector2(MathF.Sqrt(1 - pan), MathF.Sqrt(1 + pan));
        if (turn > 0) start = First(start, source.Length, turn);
        do
        {
            int from = Math.Max(start, 0), end = Math.Min(start + source.Length, all.Length);
            if (from < end)
            {
                var target = all[from..end];
                var part = source[(from - start)..(end - start)];
                for (int i = 0; i < target.Length; i++) target[i] += part[i] * sides;
            }
            start += turn;
        }
        while (turn > 0 && start < all.Length);
    }

    /// <summary>The earliest start of a sound that comes again and again and is still heard at 0.</summary>
    private static int First(int start, int length, int turn)
    {
        start = (start % turn + turn) % turn;
        return start - (start + length - 1) / turn * turn;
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
        float peak = 0;
        foreach (ref float value in frames)
        {
            value = Soften(value * level);
            peak = MathF.Max(peak, MathF.Abs(value));
        }
        return new RenderedSound(PackedSamples.Pack(frames), recipe.Passes)
        {
            Loudness = isMusic || peak < Knee ? wanted : Loudness.Peak(frames),
            Peak = peak,
            Level = level,
        };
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
