namespace Gorvath.Engine;

/// <summary>Renders one layer of a recipe, in small blocks between which its pitch and filters move.</summary>
internal sealed class LayerRenderer(SoundLayer layer, uint seed)
{
    private const int Block = 32;

    /// <summary>The note at which a layer with a pitch of its own sounds as written.</summary>
    public const float Basis = 440;

    private Grit grit = new(seed);
    private Filter low, low2, high, band;
    private Throat throat;
    private float phase, bendPhase;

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
                at += layer.Every * layer.Stray * 0.5f * (1 + grit.Next());
                tone *= MathF.Pow(2, layer.Stray * grit.Next() * 0.5f);
            }
            RenderOnce(frames, Sound.Frames(at), tone, layer.Length(note), volume * MathF.Pow(layer.Fade, i));
        }
    }

    private void RenderOnce(Span<float> frames, int start, float pitch, float seconds, float volume)
    {
        for (int copy = 0; copy < layer.Unison; copy++)
        {
            float side = layer.Unison == 1 ? 0 : 2f * copy / (layer.Unison - 1) - 1;
            float pan = Math.Clamp(layer.Pan + 0.8f * side, -1, 1);
            RenderVoice(frames, start, pitch * MathF.Pow(2, layer.Spread * side / 12), seconds,
                volume * MathF.Sqrt((1 - pan) / layer.Unison), volume * MathF.Sqrt((1 + pan) / layer.Unison));
        }
    }

    private void RenderVoice(Span<float> frames, int start, float pitch, float seconds, float left, float right)
    {
        int count = Math.Min(Sound.Frames(seconds), frames.Length / 2 - start);
        low = low2 = high = band = default;
        throat = default;
        phase = layer.Unison > 1 ? 0.5f * (1 + grit.Next()) : 0;
        bendPhase = 0;
        var body = layer.Kind >= ToneKind.Bell ? new Body(layer.Kind, Tone(pitch, 0, seconds), seconds, layer.Bright) : null;
        var plucked = layer.Kind == ToneKind.Pluck ? new PluckedString(Tone(pitch, 0, seconds), seconds, layer.Bright, ref grit) : null;
        float envelope = Envelope(0, seconds);
        Span<float> block = stackalloc float[Block];
        for (int done = 0; done < count; done += Block)
        {
            int size = Math.Min(Block, count - done);
            var part = block[..size];
            float time = done / (float)Sound.Rate;
            if (body != null) body.Fill(part);
            else if (plucked != null) plucked.Fill(part);
            else FillWave(part, Tone(pitch, time, seconds), layer.Bend?.At(time, seconds) ?? 0);
            Shape(part, time, seconds);
            float next = Envelope((done + size) / (float)Sound.Rate, seconds);
            float step = (next - envelope) / size;
            var target = frames.Slice((start + done) * 2, size * 2);
            for (int i = 0; i < part.Length; i++)
            {
                float value = part[i] * envelope;
                envelope += step;
                target[2 * i] += value * left;
                target[2 * i + 1] += value * right;
            }
            envelope = next;
        }
    }

    /// <summary>The pitch at a moment, in hertz.</summary>
    private float Tone(float pitch, float time, float seconds)
    {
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

    private float Envelope(float time, float seconds)
    {
        if (time >= seconds) return 0;
        float level = MathF.Min(time / MathF.Max(layer.Attack, 0.0005f), 1);
        if (layer.Fall > 0 && time > layer.Attack) level = MathF.Pow(1 - (time - layer.Attack) / MathF.Max(seconds - layer.Attack, 0.001f), layer.Fall);
        level *= MathF.Min((seconds - time) / MathF.Max(layer.Release, 0.002f), 1);
        if (layer.TremorDepth > 0) level *= 1 - layer.TremorDepth * (0.5f - 0.5f * MathF.Cos(2 * MathF.PI * layer.TremorRate * time));
        return level;
    }

    private void Shape(Span<float> part, float time, float seconds)
    {
        if (layer.Vowels.Length > 0)
        {
            throat.Form(layer.Vowels, time / seconds, layer.Size);
            for (int i = 0; i < part.Length; i++) part[i] = throat.Next(part[i]);
        }
        if (layer.Band is { } centre)
        {
            band.Tune(centre.At(time, seconds), layer.Resonance);
            for (int i = 0; i < part.Length; i++) part[i] = band.Band(part[i]);
        }
        if (layer.High is { } floor)
        {
            high.Tune(floor.At(time, seconds), 0.7f);
            for (int i = 0; i < part.Length; i++) part[i] = high.High(part[i]);
        }
        if (layer.Drive > 0)
        {
            float push = 1 + 8 * layer.Drive;
            for (int i = 0; i < part.Length; i++) part[i] = MathF.Tanh(part[i] * push);
        }
        if (layer.Low is { } ceiling)
        {
            float cutoff = ceiling.At(time, seconds);
            low.Tune(cutoff, layer.Resonance);
            low2.Tune(cutoff, 0.6f);
            for (int i = 0; i < part.Length; i++) part[i] = low2.Low(low.Low(part[i]));
        }
    }

    private void FillWave(Span<float> part, float tone, float bend)
    {
        float step = tone / Sound.Rate;
        switch (layer.Kind)
        {
            case ToneKind.Noise:
                for (int i = 0; i < part.Length; i++) part[i] = grit.Next();
                return;
            case ToneKind.Dust:
                for (int i = 0; i < part.Length; i++)
                {
                    float chance = grit.Next();
                    part[i] = MathF.Abs(chance) < step ? grit.Next() * 4 : 0;
                }
                return;
        }
        for (int i = 0; i < part.Length; i++)
        {
            float at = phase;
            if (bend > 0)
            {
                at += bend * MathF.Sin(2 * MathF.PI * bendPhase);
                at -= MathF.Floor(at);
                bendPhase += step * layer.BendRatio;
                if (bendPhase >= 1) bendPhase -= 1;
            }
            part[i] = layer.Kind switch
            {
                ToneKind.Sine => MathF.Sin(2 * MathF.PI * at),
                ToneKind.Triangle => 1 - 4 * MathF.Abs(at - 0.5f),
                ToneKind.Saw => 2 * at - 1 - Corner(at, step),
                _ => (at < 0.5f ? 1 : -1) + Corner(at, step) - Corner(at < 0.5f ? at + 0.5f : at - 0.5f, step),
            };
            phase += step;
            if (phase >= 1) phase -= 1;
        }
    }

    /// <summary>Rounds the jump of a saw or a pulse, which would else fold back as false tones.</summary>
    private static float Corner(float at, float step)
    {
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
