/*
 * Turns one sound layer into stereo frames, left and right in turn, and adds them to what the
 * buffer already holds. Render works out start, pitch and volume for each repeat; RenderOnce then
 * builds the copies block by block, one to a vector lane, and sends them through Shape, the
 * envelope and the panning. Phases, filters and throat are fields reset at each repeat, while the
 * noise runs on from one repeat to the next, so the order in which numbers are drawn decides the
 * sound. An instance therefore cannot render two things at once.
 */
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Gorvath.Engine;

/// <summary>Renders one layer of a recipe, in small blocks between which its pitch and filters move.</summary>
internal sealed class LayerRenderer(SoundLayer layer, uint seed)
{
    private const int Block = 32;

    /// <summary>The note at which a layer with a pitch of its own sounds as written.</summary>
    public const float Basis = 440;

    /// <summary>
    /// As many floats as a Vector128 holds. A layer with more copies than this would run past the
    /// arrays sized by it.
    /// </summary>
    private const int Lanes = 4;

    /// <summary>
    /// Positions within a cycle, from 0 to 1, for each copy; they carry the wave unbroken from
    /// block to block.
    /// </summary>
    private readonly float[] phase = new float[Lanes], bendPhase = new float[Lanes];
    /// <summary>
    /// A struct that changes with each draw: readonly, or passed on by value, it would repeat its
    /// numbers.
    /// </summary>
    private Grit grit = new(seed);
    private Filter low, low2, high, band;
    private Throat throat;

    /// <summary>Adds the layer, all its repeats and copies, to the frames of a clip that begins at 0.</summary>
    /// <param name="pitch">Hertz of the note; a layer with a pitch of its own ignores it.</param>
    /// <param name="note">How long the note is held, in seconds.</param>
    public void Render(Span<float> frames, float pitch, float note, float volume)
    {
        for (int i = 0; i < layer.Repeat; i++)
        {
            float at = layer.At + i * layer.Every;
            float tone = pitch * MathF.Pow(2, i * layer.Step / 12);
            if (layer.Stray > 0)
            {
                // From 0 to Every * Stray: with 0.2 s and 0.5, up to 0.1 s late. It is drawn for
                // the first repeat too, and does not add up, since each start is counted from At.
                float late = layer.Every * layer.Stray * 0.5f * (1 + grit.Next());
                if (i > 0) at += late; // the first is heard at once
                tone *= MathF.Pow(2, layer.Stray * grit.Next() * 0.5f);
            }
            RenderOnce(frames, Sound.Frames(at), tone, layer.Length(note), volume * MathF.Pow(layer.Fade, i));
        }
    }

    /// <summary>The copies run in lanes side by side: through the filters they cost as much as one.</summary>
    private void RenderOnce(Span<float> frames, int start, float pitch, float seconds, float volume)
    {
        // Cut to the end of the buffer. A repeat that begins beyond it gets a negative count and
        // adds nothing.
        int count = Math.Min(Sound.Frames(seconds), frames.Length / 2 - start), copies = layer.Copies;
        low = low2 = high = band = default;
        throat = default;
        Span<float> left = stackalloc float[Lanes], right = stackalloc float[Lanes], detune = stackalloc float[Lanes];
        // A lane without a copy needs the weight 0, because the dot product below sums all four.
        left.Clear();
        right.Clear();
        var bodies = new Body?[Lanes];
        var strings = new PluckedString?[Lanes];
        float ring = layer.Time > 0 ? layer.Time : seconds;
        for (int copy = 0; copy < copies; copy++)
        {
            // Copies spread evenly from -1 to 1: three lie at -1, 0 and 1. A single one stays in
            // the middle, which also avoids dividing by 0.
            float side = copies == 1 ? 0 : 2f * copy / (copies - 1) - 1;
            float pan = Math.Clamp(layer.Pan + 0.8f * side, -1, 1);
            // The squares of both sides add up to the same power wherever a copy lies, and
            // dividing by the copies keeps their number from raising it. Two copies around the
            // middle have pans of -0.8 and 0.8; the first gets 0.95 left and 0.32 right.
            left[copy] = volume * MathF.Sqrt((1 - pan) / copies);
            right[copy] = volume * MathF.Sqrt((1 + pan) / copies);
            detune[copy] = MathF.Pow(2, layer.Spread * side / 12);
            phase[copy] = copies > 1 ? 0.5f * (1 + grit.Next()) : 0;
            bendPhase[copy] = 0;
            // Bodies and strings get their tone only here; later moves of the pitch reach only the
            // waves of FillWave.
            float tone = Tone(pitch, 0, seconds) * detune[copy];
            // Relies on the order of ToneKind: Bell and whatever follows it are bodies.
            if (layer.Kind >= ToneKind.Bell) bodies[copy] = new Body(layer.Kind, tone, ring, layer.Bright);
            else if (layer.Kind == ToneKind.Pluck) strings[copy] = new PluckedString(tone, ring, layer.Bright, ref grit);
        }
        var toLeft = Vector128.Create<float>(left);
        var toRight = Vector128.Create<float>(right);
        float envelope = Envelope(0, seconds);
        Span<Vector128<float>> block = stackalloc Vector128<float>[Block];
        block.Clear();
        Span<float> lane = stackalloc float[Block];
        for (int done = 0; done < count; done += Block)
        {
            int size = Math.Min(Block, count - done);
            var part = block[..size];
            // The same memory seen as floats: sample i of a copy lies at 4 * i + copy.
            var samples = MemoryMarshal.Cast<Vector128<float>, float>(part);
            float time = done / (float)Sound.Rate, tone = Tone(pitch, time, seconds), bend = layer.Bend?.At(time, seconds) ?? 0;
            for (int copy = 0; copy < copies; copy++)
            {
                if (bodies[copy] is { } body) body.Fill(lane);
                else if (strings[copy] is { } plucked) plucked.Fill(lane);
                else FillWave(lane, copy, tone * detune[copy], bend);
                for (int i = 0, k = copy; i < size; i++, k += Lanes) samples[k] = lane[i];
            }
            Shape(part, time, seconds);
            // The envelope is worked out at block ends only and runs straight between them, so
            // that its level does not jump.
            float next = Envelope((done + size) / (float)Sound.Rate, seconds);
            float step = (next - envelope) / size;
            var target = frames.Slice((start + done) * 2, size * 2);
            if (copies == 1)
            {
                for (int i = 0; i < target.Length; i += 2)
                {
                    float value = samples[2 * i] * envelope; // the other lanes are silent
                    envelope += step;
                    target[i] += value * left[0];
                    target[i + 1] += value * right[0];
                }
            }
            else
            {
                for (int i = 0; i < part.Length; i++)
                {
                    var value = part[i] * envelope;
                    envelope += step;
                    target[2 * i] += Vector128.Dot(value, toLeft);
                    target[2 * i + 1] += Vector128.Dot(value, toRight);
                }
            }
            // Takes the exact value, so that rounding in the many small steps does not pile up.
            envelope = next;
        }
    }

    /// <summary>The pitch at a moment, in hertz.</summary>
    private float Tone(float pitch, float time, float seconds)
    {
        // The layer's own curve is scaled by the note: 100 Hz as written sounds at 200 when pitch
        // is 880.
        float tone = layer.Pitch is { } own ? own.At(time, seconds) * (pitch / Basis) : pitch;
        if (layer.Ratio is { } ratio) tone *= ratio.At(time, seconds);
        if (layer.WobbleDepth > 0)
        {
            // Grows during the first moments, as a singer's does.
            float depth = layer.WobbleDepth * MathF.Min(time * 4, 1);
            tone *= MathF.Pow(2, depth / 12 * MathF.Sin(2 * MathF.PI * layer.WobbleRate * time));
        }
        return Math.Clamp(tone, 10, Sound.Rate * 0.4f);
    }

    /// <summary>
    /// A product of attack, fall, release and tremor, from 0 at the start to 0 at the end. In a
    /// short note attack and release overlap, and full level is never reached.
    /// </summary>
    private float Envelope(float time, float seconds)
    {
        if (time >= seconds) return 0;
        float level = MathF.Min(time / MathF.Max(layer.Attack, 0.0005f), 1);
        // Time is below seconds here, so the base of the power stays above 0. A Fall of 2 leaves a
        // quarter halfway down.
        if (layer.Fall > 0 && time > layer.Attack) level = MathF.Pow(1 - (time - layer.Attack) / MathF.Max(seconds - layer.Attack, 0.001f), layer.Fall);
        level *= MathF.Min((seconds - time) / MathF.Max(MathF.Max(layer.Release, layer.Damp), 0.002f), 1);
        if (layer.TremorDepth > 0) level *= 1 - layer.TremorDepth * (0.5f - 0.5f * MathF.Cos(2 * MathF.PI * layer.TremorRate * time));
        return level;
    }

    private void Shape(Span<Vector128<float>> part, float time, float seconds)
    {
        if (layer.Vowels.Length > 0)
        {
            throat.Form(layer.Vowels, time / seconds, layer.Size);
            for (int i = 0; i < part.Length; i++) part[i] = throat.Next(part[i]);
        }
        if (layer.Band is { } centre)
        {
            band.Tune(centre.At(time, seconds), layer.Resonance);
            var filter = band;
            for (int i = 0; i < part.Length; i++) part[i] = filter.Band(part[i]);
            // The filter ran as a copy; without storing it back, its memory would be lost and each
            // block would start with a jump.
            band = filter;
        }
        if (layer.High is { } floor)
        {
            high.Tune(floor.At(time, seconds), 0.7f);
            var filter = high;
            for (int i = 0; i < part.Length; i++) part[i] = filter.High(part[i]);
            high = filter;
        }
        // Comes before the low filter, which can then soften the overtones that the bending adds.
        if (layer.Drive > 0)
        {
            float push = 1 + 8 * layer.Drive;
            foreach (ref float sample in MemoryMarshal.Cast<Vector128<float>, float>(part)) sample = MathF.Tanh(sample * push);
        }
        if (layer.Low is { } ceiling)
        {
            float cutoff = ceiling.At(time, seconds);
            low.Tune(cutoff, layer.Resonance);
            low2.Tune(cutoff, 0.6f);
            var (first, second) = (low, low2);
            for (int i = 0; i < part.Length; i++) part[i] = second.Low(first.Low(part[i]));
            (low, low2) = (first, second);
        }
    }

    private void FillWave(Span<float> part, int copy, float tone, float bend)
    {
        float step = tone / Sound.Rate, at = phase[copy];
        switch (layer.Kind)
        {
            case ToneKind.Noise:
                foreach (ref float sample in part) sample = grit.Next();
                return;
            case ToneKind.Dust:
                // The chance for each sample is step, which makes about as many grains a second as
                // the tone has hertz.
                foreach (ref float sample in part) sample = MathF.Abs(grit.Next()) < step ? grit.Next() * 4 : 0;
                return;
            case ToneKind.Saw:
                foreach (ref float sample in part)
                {
                    sample = 2 * at - 1 - Corner(at, step);
                    at += step;
                    if (at >= 1) at -= 1;
                }
                break;
            case ToneKind.Pulse:
                foreach (ref float sample in part)
                {
                    // The rise at 0 and the fall at 0.5 are each rounded; for the fall the
                    // position is shifted by half a cycle.
                    sample = (at < 0.5f ? 1 : -1) + Corner(at, step) - Corner(at < 0.5f ? at + 0.5f : at - 0.5f, step);
                    at += step;
                    if (at >= 1) at -= 1;
                }
                break;
            default:
                float other = bendPhase[copy];
                foreach (ref float sample in part)
                {
                    float bent = at;
                    if (bend > 0)
                    {
                        // Bend is counted in cycles: 0.25 shifts the wave by up to a quarter
                        // either way. That can lead below 0, hence the Floor.
                        bent += bend * MathF.Sin(2 * MathF.PI * other);
                        bent -= MathF.Floor(bent);
                        other += step * layer.BendRatio;
                        if (other >= 1) other -= 1;
                    }
                    sample = layer.Kind == ToneKind.Sine ? MathF.Sin(2 * MathF.PI * bent) : 1 - 4 * MathF.Abs(bent - 0.5f);
                    at += step;
                    if (at >= 1) at -= 1;
                }
                bendPhase[copy] = other;
                break;
        }
        phase[copy] = at;
    }

    /// <summary>Rounds the jump of a saw or a pulse, which would else fold back as false tones.</summary>
    private static float Corner(float at, float step)
    {
        // Just after the jump the result climbs from -1 to 0, just before it from 0 to 1. A saw
        // thus passes through 0 at the jump: with step 0.1 and at 0.05 this gives -0.25, and the
        // saw -0.65 instead of -0.9.
        if (at < step)
        {
            at /= step;
            return at + at - at * at - 1;
        }
        if (at > 1 - step)
        {
            at = (at - 1) / step;
            return at * at + at + at + 1;
        }
        return 0;
    }
}
