namespace Gorvath.Engine;

/// <summary>A resonant filter whose cutoff may move while it runs: low, band and high pass of one signal.</summary>
internal struct Filter
{
    private float a1, a2, a3, damping;
    private float first, second;

    /// <summary>The cutoff in hertz; a resonance of 0.7 is flat, 10 whistles.</summary>
    public void Tune(float cutoff, float resonance)
    {
        float g = MathF.Tan(MathF.PI * Math.Clamp(cutoff, 16, Sound.Rate * 0.45f) / Sound.Rate);
        damping = 1 / resonance;
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    public float Low(float input)
    {
        Run(input, out _, out float low);
        return low;
    }

    public float High(float input)
    {
        Run(input, out float band, out float low);
        return input - damping * band - low;
    }

    /// <summary>As loud at its centre as the input, whatever the resonance.</summary>
    public float Band(float input)
    {
        Run(input, out float band, out _);
        return band * damping;
    }

    private void Run(float input, out float band, out float low)
    {
        float rest = input - second;
        band = a1 * first + a2 * rest;
        low = second + a2 * first + a3 * rest;
        first = 2 * band - first;
        second = 2 * low - second;
    }
}
