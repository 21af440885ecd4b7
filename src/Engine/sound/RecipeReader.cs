/*
 * Turns the lines of one recipe into a SoundRecipe. The first line gives the name and the settings
 * of the whole; each later line is either a tone, which ReadLayer makes into a layer, or is passed
 * to the TuneReader, which exists only when the head has a key. On each line all options are read
 * before EndOptions checks for strange ones.
 */
namespace Gorvath.Engine;

/// <summary>Reads the recipe of one clip or instrument. A wrong line throws a <see cref="FormatException"/> that names it.</summary>
internal static class RecipeReader
{
    public static SoundRecipe Read(IReadOnlyList<RecipeLine> lines)
    {
        var head = lines[0];
        string key = head.Text("key");
        bool isLoop = head.Flag("loop");
        // Numbers checks no range, so the first value is clamped below instead of refused:
        // "room=20" becomes 8, with the second left at 0.
        float[] room = head.Numbers("room", 0.6f, 0);
        var recipe = new SoundRecipe
        {
            Name = head.Words[0],
            Place = head.Place,
            IsLoop = isLoop,
            IsDry = head.Flag("dry"),
            Time = head.Number("time", 0, 0, 600),
            Room = Math.Clamp(room[0], 0.1f, 8),
            Wet = room[1],
            Loud = head.Number("loud", 0, -30, 12),
            Takes = (int)head.Number("takes", 1, 1, 8),
        };
        // Created before EndOptions, so that head options it asks for count as known.
        var tune = key.Length > 0 ? new TuneReader(head, key) : null;
        head.EndOptions();
        // Flag only finds the words it looks for; this catches the others after the name.
        if (head.Words.Skip(1).FirstOrDefault(static word => word is not ("loop" or "dry")) is { } strange)
            throw head.Fault($"'{strange}' is neither 'loop' nor 'dry'");
        foreach (var line in lines.Skip(1))
        {
            // The tone is tried first, in any case of letters, so a line that begins with the name
            // of a tone never reaches the tune.
            if (Enum.TryParse<ToneKind>(line.Words[0], ignoreCase: true, out var kind))
            {
                recipe.Layers.Add(ReadLayer(line, kind));
                // A layer line also closes the part that the tune is reading.
                tune?.EndPart();
            }
            else if (tune != null) tune.Read(line);
            else throw line.Fault($"'{line.Words[0]}' is no tone; there are {string.Join(", ", Enum.GetNames<ToneKind>()).ToLowerInvariant()}");
        }
        recipe.Tune = tune?.Finish();
        // Layers alone or a tune alone are enough.
        if (recipe.Layers.Count == 0 && recipe.Tune is null) throw head.Fault("the recipe is empty");
        return recipe;
    }

    /// <summary>
    /// Passes a fallback for each option, so the defaults in SoundLayer don't apply here: without
    /// "bendratio" the ratio is 1, not 0.
    /// </summary>
    private static SoundLayer ReadLayer(RecipeLine line, ToneKind kind)
    {
        if (line.Words.Count > 1) throw line.Fault($"'{line.Words[1]}' should be an option, such as vol=0.5");
        // Pairs whose second number may be left out: "copies=3" keeps the spread of 0.15. The
        // count is later clamped to 1 to 4 and cut to a whole number, so 2.7 makes 2 copies.
        float[] wobble = line.Numbers("wobble", 0, 5), tremor = line.Numbers("tremor", 0, 8), spread = line.Numbers("copies", 1, 0.15f);
        string vowels = line.Text("vowels");
        // FirstOrDefault gives '\0' when each vowel is known or there are none, so only a real
        // stranger is reported.
        if (vowels.FirstOrDefault(static vowel => !Throat.Knows(vowel)) is var strange and not '\0') throw line.Fault($"'{strange}' is no vowel");
        var layer = new SoundLayer
        {
            Kind = kind,
            At = line.Number("at", 0, 0, 600),
            Time = line.Number("time", 0, 0, 600),
            Volume = line.Number("vol", 1, 0, 10),
            Pan = line.Number("pan", 0, -1, 1),
            Pitch = line.Slide("pitch"),
            Ratio = line.Slide("ratio"),
            Attack = line.Number("attack", 0.003f, 0, 60),
            Fall = line.Number("fall", 3, 0, 20),
            Release = line.Number("release", 0.02f, 0, 60),
            Damp = line.Number("damp", 0, 0, 10),
            WobbleDepth = wobble[0],
            WobbleRate = wobble[1],
            TremorDepth = tremor[0],
            TremorRate = tremor[1],
            Bend = line.Slide("bend"),
            BendRatio = line.Number("bendratio", 1, 0, 40),
            Low = line.Slide("low"),
            High = line.Slide("high"),
            Band = line.Slide("band"),
            Resonance = line.Number("q", 0.8f, 0.3f, 60),
            Vowels = vowels,
            Size = line.Number("size", 1, 0.2f, 5),
            Drive = line.Number("drive", 0, 0, 10),
            Bright = line.Number("bright", 0.5f, 0, 1),
            Copies = (int)Math.Clamp(spread[0], 1, 4),
            Spread = spread[1],
            Repeat = (int)line.Number("repeat", 1, 1, 200),
            Every = line.Number("every", 0.1f, 0.001f, 60),
            Step = line.Number("step", 0, -24, 24),
            Fade = line.Number("fade", 1, 0, 2),
            Stray = line.Number("stray", 0, 0, 1),
        };
        // Has to follow the initializer above, which asks for most of the options.
        line.EndOptions();
        return layer;
    }
}
