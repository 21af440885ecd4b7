using System.Runtime.Intrinsics;

namespace Gorvath.Engine;

/// <summary>Turns any tone into a voice: three resonances that wander from vowel to vowel.</summary>
internal struct Throat
{
    private const string Vowels = "aeiouy";

    /// <summary>Hertz of a grown human.</summary>
    private static readonly float[][] Resonances =
    [
        [800, 1180, 2800], [450, 1850, 2550], [290, 2250, 3000], [460, 820, 2700], [320, 720, 2500], [300, 1700, 2200],
    ];

    private Filter low, middle, high;

    public static bool Knows(char vowel) => Vowels.Contains(vowel);

    /// <param name="vowels">At least one of a, e, i, o, u, y.</param>
    /// <param name="share">How much of the sound has passed, 0 to 1.</param>
    /// <param name="size">A larger creature has deeper resonances.</param>
    public void Form(string vowels, float share, float size)
    {
        float at = share * (vowels.Length - 1);
        int from = Math.Min((int)at, vowels.Length - 1);
        var a = Resonances[Vowels.IndexOf(vowels[from])];
        var b = Resonances[Vowels.IndexOf(vowels[Math.Min(from + 1, vowels.Length - 1)])];
        float mix = at - from;
        low.Tune((a[0] + (b[0] - a[0]) * mix) / size, 8);
        middle.Tune((a[1] + (b[1] - a[1]) * mix) / size, 10);
        high.Tune((a[2] + (b[2] - a[2]) * mix) / size, 10);
    }

    public Vector128<float> Next(Vector128<float> input) => low.Band(input) + 0.6f * middle.Band(input) + 0.25f * high.Band(input) + 0.03f * input;
}
