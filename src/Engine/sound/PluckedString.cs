namespace Gorvath.Engine;

/// <summary>A string: a burst of noise that runs round and round and loses its highs on the way.</summary>
internal sealed class PluckedString
{
    private readonly float[] line;
    private readonly float keep, soften, tuning;
    private int at;
    private float lastOut, lastIn, lastTuned;

    /// <param name="ring">Seconds until it has faded away.</param>
    /// <param name="bright">0 is a thumb on gut, 1 a nail on wire.</param>
    public PluckedString(float pitch, float ring, float bright, ref Grit grit)
    {
        soften = 0.5f - 0.45f * bright;
        float period = Sound.Rate / pitch - soften; // the softening itself delays by that much
        int length = Math.Max((int)(period - 0.1f), 2);
        float rest = period - length;
        tuning = (1 - rest) / (1 + rest); // an all-pass makes up for the broken part of the period
        line = new float[length];
        keep = MathF.Pow(0.001f, 1 / (ring * pitch));
        float smooth = 0.15f + 0.8f * bright, last = 0, sum = 0;
        for (int i = 0; i < length; i++)
        {
            last += smooth * (grit.Next() - last);
            line[i] = last;
            sum += last;
        }
        for (int i = 0; i < length; i++) line[i] -= sum / length;
        // Plucked near the bridge: a second, inverted burst shortly after the first.
        int distance = Math.Max(length / 5, 1);
        for (int i = length - 1; i >= distance; i--) line[i] -= 0.7f * line[i - distance];
    }

    public void Fill(Span<float> output)
    {
        for (int i = 0; i < output.Length; i++)
        {
            float now = line[at];
            float soft = keep * (now + soften * (lastOut - now));
            lastOut = now;
            float tuned = tuning * (soft - lastTuned) + lastIn;
            lastIn = soft;
            lastTuned = tuned;
            line[at] = tuned;
            if (++at == line.Length) at = 0;
            output[i] = now;
        }
    }
}
