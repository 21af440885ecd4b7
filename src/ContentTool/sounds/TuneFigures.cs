using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>What can be measured about a tune: whether its melody is heard and can be hummed, and whether it goes with what fades into it.</summary>
internal static class TuneFigures
{
    /// <summary>Each with what is heard at the same time: the next music, another layer, a fanfare.</summary>
    private static readonly string[][] Together =
    [
        ["newsroom", "intothegroove", "battle_begin"], ["intothegroove", "LV10", "lv10_begin"], ["LV10", "lv10_begin"], ["20bgm", "20bg_begin"],
        ["barin", "DC41"], ["DC41", "Desertsound", "40begin"], ["mainbg", "mainbg2"], ["Rainning_Heart_BG", "Rainning_Heart_FG"], ["newsroom", "arena_win"],
    ];

    private const float Moment = 0.1f; // seconds

    /// <summary>Decibels between the melody and the rest, each part of it played alone; moves of the melody to a neighbouring note; half tones that rub.</summary>
    public static string Of(SoundRecipe recipe)
    {
        if (recipe.Tune is not { Seconds: > 10 } tune) return "";
        var roles = tune.Parts.ToLookup(static part => !IsPitched(part) ? "drums" : part.Notes.Average(static note => note.Pitch) < 50 ? "bass" : part.IsMelody ? "lead" : "chords");
        if (!roles["lead"].Any()) return "";
        float lead = Alone("lead");
        var moves = roles["lead"].SelectMany(static part => part.Notes.Zip(part.Notes.Skip(1)))
            .Where(static pair => pair.Second.At - pair.First.At - pair.First.Length < 1 && pair.First.Pitch != pair.Second.Pitch).ToList();
        float steps = moves.Count(static pair => MathF.Abs(pair.First.Pitch - pair.Second.Pitch) <= 2) * 100f / Math.Max(moves.Count, 1);
        var over = new[] { "bass", "chords", "drums" }.Where(role => roles[role].Any()).Select(role => FormattableString.Invariant($"{role} {lead - Alone(role):+0.0;-0.0}"));
        return FormattableString.Invariant($"lead over {string.Join(", ", over)}; steps {steps:0} %, rubs {Rub(tune, tune):0} %");

        float Alone(string role)
        {
            var sound = ClipRenderer.Render(recipe with { Layers = [], Tune = tune with { Parts = [.. roles[role]] } }, Sounds.Instrument);
            return Loudness.Mean(SoundSheets.AllPasses(sound, tune.Passes).Select(static sample => sample / (float)short.MaxValue).ToArray()) - 20 * MathF.Log10(sound.Level);
        }
    }

    public static void PrintPairs()
    {
        foreach (var group in Together)
        {
            var first = Find(group[0]);
            foreach (string other in group[1..]) Console.WriteLine(FormattableString.Invariant($"{group[0]} + {other}: half tones rub for {Rub(first, Find(other)):0} % of the time"));
        }
    }

    public static bool IsPitched(TunePart part) => Sounds.Instrument(part.Instrument)!.Layers.Any(static layer => layer.Pitch is null && layer.Kind != ToneKind.Noise);

    private static Tune Find(string name) => Sounds.Find(Sounds.Paths.First(path => path.EndsWith('/' + name)))!.Recipe.Tune!;

    /// <summary>Music of the same length runs in step; a fanfare may come at any moment.</summary>
    private static float Rub(Tune one, Tune other)
    {
        var (first, second) = (Heard(one), Heard(other));
        bool isInStep = Math.Abs(one.Seconds - other.Seconds) < 0.01;
        int rubs = 0, all = 0;
        for (int i = 0; i < Math.Max(first.Length, second.Length); i++)
        {
            for (int k = 0; k < (isInStep ? 1 : second.Length); k++)
            {
                int low = first[i % first.Length], high = second[(i + k) % second.Length];
                // A note's neighbours, a half tone up and down, the octave closed to a ring.
                if ((low & (high << 1 | high >> 11 | high >> 1 | high << 11)) != 0) rubs++;
                if (low != 0 && high != 0) all++;
            }
        }
        return rubs * 100f / Math.Max(all, 1);
    }

    /// <summary>The notes that sound in each moment, one bit each, whatever their octave.</summary>
    private static int[] Heard(Tune tune)
    {
        int[] heard = new int[(int)Math.Round(tune.Seconds * tune.Passes / Moment)];
        foreach (var note in tune.Parts.Where(IsPitched).SelectMany(static part => part.Notes))
        {
            for (float at = note.At; at < note.At + note.Length; at += Moment) heard[(int)(at / Moment) % heard.Length] |= 1 << (int)note.Pitch % 12;
        }
        return heard;
    }
}
