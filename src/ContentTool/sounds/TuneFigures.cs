using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>What can be measured about a tune: whether its melody is heard and can be hummed, and whether it goes with what fades into it.</summary>
internal static class TuneFigures
{
    /// <summary>What runs in step with a tune: the next music, another layer, a fanfare that begins with it.</summary>
    private static readonly (string, string)[] InStep =
    [
        ("newsroom", "battle_begin"), ("newsroom", "intothegroove"), ("intothegroove", "LV10"), ("20bgm", "20bg_begin"),
        ("barin", "DC41"), ("DC41", "Desertsound"), ("mainbg", "mainbg2"), ("Rainning_Heart_BG", "Rainning_Heart_FG"),
    ];

    /// <summary>Fanfares that fall into the music at any moment.</summary>
    private static readonly (string, string)[] Anywhere =
        [("intothegroove", "lv10_begin"), ("newsroom", "arena_win"), ("20bgm", "arena_win"), ("barin", "arena_win")];

    /// <summary>
    /// Decibels between the melody and the rest, each part of it played alone; moves of the melody to a neighbouring note;
    /// bars that its two commonest rhythms fill; half tones that rub.
    /// </summary>
    public static string Of(SoundRecipe recipe)
    {
        if (recipe.Tune is not { Seconds: > 10 } tune) return "";
        var roles = tune.Parts.ToLookup(static part => !IsPitched(part) ? "drums"
            : part.Notes.Average(static note => note.Pitch) < 50 ? "bass"
            : part.IsMelody ? "lead" : "chords");
        if (!roles["lead"].Any()) return "";
        float lead = Alone("lead");
        var moves = roles["lead"].SelectMany(static part => part.Notes.Zip(part.Notes.Skip(1)))
            .Where(static pair => pair.Second.At - pair.First.At - pair.First.Length < 1 && pair.First.Pitch != pair.Second.Pitch).ToList();
        float steps = moves.Count(static pair => MathF.Abs(pair.First.Pitch - pair.Second.Pitch) <= 2) * 100f / Math.Max(moves.Count, 1);
        var rhythms = roles["lead"].SelectMany(static part => part.Rhythms).Where(static bar => bar.Contains('x'))
            .CountBy(static bar => bar).Select(static same => same.Value).OrderDescending().ToList();
        float common = rhythms.Take(2).Sum() * 100f / rhythms.Sum();
        var over = new[] { "bass", "chords", "drums" }.Where(role => roles[role].Any())
            .Select(role => FormattableString.Invariant($"{role} {lead - Alone(role):+0.0;-0.0}"));
        return FormattableString.Invariant($"lead over {string.Join(", ", over)}; steps {steps:0} %, two rhythms {common:0} %, rubs {Rub(tune, tune):0} %");

        float Alone(string role)
        {
            var alone = recipe with { Layers = [], Tune = tune with { Parts = [.. roles[role]] } };
            var sound = ClipRenderer.Render(alone, Sounds.Instrument);
            float[] samples = [.. SoundSheets.AllPasses(sound, alone).Select(static sample => sample / (float)short.MaxValue)];
            return Loudness.Mean(samples) - 20 * MathF.Log10(sound.Level);
        }
    }

    public static void PrintPairs()
    {
        foreach (var (one, other) in InStep.Concat(Anywhere))
        {
            float rub = Rub(Find(one), Find(other), Anywhere.Contains((one, other)));
            Console.WriteLine(FormattableString.Invariant($"{one} + {other}: half tones rub for {rub:0} % of the time"));
        }
    }

    public static bool IsPitched(TunePart part) =>
        Sounds.Instrument(part.Instrument)!.Layers.Any(static layer => layer.Pitch is null && layer.Kind != ToneKind.Noise);

    private static Tune Find(string name) => Sounds.Find(Sounds.Paths.First(path => path.EndsWith('/' + name)))!.Recipe.Tune!;

    private static float Rub(Tune one, Tune other, bool isAnywhere = false)
    {
        var (first, second) = (Heard(one), Heard(other));
        bool isLayer = Math.Abs(one.Seconds - other.Seconds) < 0.01; // whose passes meet in every order
        int rubs = 0, all = 0;
        for (int i = 0; i < (isAnywhere ? first.Length : isLayer ? first.Length * second.Length : second.Length); i++)
        {
            for (int k = 0; k < (isAnywhere ? second.Length : 1); k++)
            {
                int low = first[i % first.Length], high = second[(i + k) % second.Length];
                // A note's neighbours, a half tone up and down, the octave closed to a ring.
                if ((low & (high << 1 | high >> 11 | high >> 1 | high << 11)) != 0) rubs++;
                if (low != 0 && high != 0) all++;
            }
        }
        return rubs * 100f / Math.Max(all, 1);
    }

    /// <summary>The notes that sound in each moment, one bit each, whatever their octave: some twenty moments a second, as many in each pass.</summary>
    private static int[] Heard(Tune tune)
    {
        int count = (int)Math.Round(tune.Seconds * 20);
        float moment = (float)tune.Seconds / count;
        int[] heard = new int[count * tune.Passes];
        foreach (var note in tune.Parts.Where(IsPitched).SelectMany(static part => part.Notes))
        {
            for (int i = (int)MathF.Ceiling(note.At / moment); i * moment < note.At + note.Length; i++) heard[i % heard.Length] |= 1 << (int)note.Pitch % 12;
        }
        return heard;
    }
}
