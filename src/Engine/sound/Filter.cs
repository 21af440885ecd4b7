using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Gorvath.Engine;

/// <summary>A resonant filter whose cutoff may move while it runs. Four signals pass it side by side, at the price of one.</summary>
internal struct Filter
{
    private float a1, a2, a3, damping;
    private Vector128<float> first, second;

    /// <summary>The cutoff in hertz; a resonance of 0.7 is flat, 10 whistles.</summary>
    public void Tune(float cutoff, float resonance)
    {
        float g = MathF.Tan(MathF.PI * Math.Clamp(cutoff, 16, Sound.Rate * 0.45f) / Sound.Rate);
        damping = 1 / resonance;
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector128<float> Low(Vector128<float> input)
    {
        Run(input, out _, out var low);
        return low;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector128<float> High(Vector128<float> input)
    {
        Run(input, out var band, out var low);
        return input - damping * band - low;
    }

    /// <summary>As loud at its centre as the input, whatever the resonance.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector128<float> Band(Vector128<float> input)
    {
        Run(input, out var band, out _);
        return band * damping;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void Run(Vector128<float> input, out Vector128<float> band, out Vector128<float> low)
    {
        var rest = input - second;
        band = a1 * first + a2 * rest;
        low = second + a2 * first + a3 * rest;
        first = 2 * band - first;
        second = 2 * low - second;
    }
}
