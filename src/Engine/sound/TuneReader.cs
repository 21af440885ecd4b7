/*
 * Turns the lines of one tune into a Tune whose parts hold timed notes. The constructor takes key,
 * tempo, beats, swing and the order of sections from the head line. Read then gets the other lines
 * one by one and, steered by two flags, stores them as chords or as patterns of the latest
 * instrument. Nothing is timed until Finish, which needs chords for each section in the order and
 * then has LayOut walk every part through passes, sections, bars and slots. Moment gives the
 * seconds there and Pitches the half tones, while mistakes in the recipe are thrown as faults of a
 * line.
 */
using System.Globalization;

namespace Gorvath.Engine;

/// <summary>Reads the parts of a tune and lays out their notes. content/sounds/README.md explains how they are written.</summary>
internal sealed class TuneReader
{
    private const string Chords = "chords";
    private const string Everywhere = "all";
    private const string Pass = "pass";

    private readonly RecipeLine head;
    private readonly MusicScale scale;
    private readonly float tempo, swing;
    private readonly int beats;
    private readonly string order;
    /// <summary>
    /// Bars by section letter; the chords inside a bar share its time evenly.
    /// </summary>
    private readonly Dictionary<char, List<TuneChord[]>> chords = [];
    /// <summary>
    /// Patterns by section letter or "all". A bar is a flat list of words with their brackets still
    /// on, which LayOut groups later.
    /// </summary>
    private readonly List<(RecipeLine Line, Dictionary<string, List<List<string>>> Patterns)> parts = [];
    private bool isInChords, isInPart;

    public TuneReader(RecipeLine head, string key)
    {
        this.head = head;
        scale = MusicScale.Find(key) ?? throw head.Fault($"key={key} should be a note and one of {string.Join(", ", MusicScale.ModeNames)}, such as d-dorian");
        tempo = head.Number("tempo", 90, 20, 300);
        beats = (int)head.Number("beats", 4, 1, 16);
        swing = head.Number("swing", 0.5f, 0.5f, 0.75f);
        order = head.Text("play", "A");
    }

    private float BarSeconds => beats * 60 / tempo;

    /// <summary>
    /// Any first word other than "chords", "all" or a single capital counts as an instrument. Most
    /// of its options are first read when Finish lays it out, so their faults show up only then.
    /// </summary>
    public void Read(RecipeLine line)
    {
        string first = line.Words[0];
        if (first == Chords)
        {
            isInChords = true;
            line.EndOptions();
        }
        else if (first != Everywhere && !(first.Length == 1 && char.IsAsciiLetterUpper(first[0])))
        {
            isInChords = false;
            isInPart = true;
            parts.Add((line, []));
        }
        else if (isInChords) ReadChords(line, first[0]);
        else if (!isInPart) throw line.Fault("a pattern needs its instrument above it");
        else ReadPattern(line, parts[^1].Patterns, first);
    }

    /// <summary>What follows belongs to no instrument until the next one is named.</summary>
    public void EndPart() => isInChords = isInPart = false;

    public Tune Finish()
    {
        int bars = 0;
        foreach (char section in order)
        {
            if (!chords.TryGetValue(section, out var its)) throw head.Fault($"play={order}: the chords of {section} are missing");
            bars += its.Count;
        }
        // The highest digit that a part names, and at least 1: pass=13 beside pass=2 gives 3
        // passes.
        int passes = parts.SelectMany(static part => part.Line.Text(Pass)).Append('1').Max() - '0';
        var tune = new Tune { Seconds = bars * BarSeconds, Passes = passes, Scale = scale };
        foreach (var (line, patterns) in parts) tune.Parts.Add(LayOut(line, patterns, tune.Passes));
        return tune;
    }

    private void ReadChords(RecipeLine line, char section)
    {
        // A second line for the same section adds its bars behind the first. "(dm g7) am" makes
        // two bars, the first shared by two chords.
        if (!chords.TryGetValue(section, out var bars)) chords[section] = bars = [];
        foreach (var bar in Split(line, [.. line.Words.Skip(1)]))
        {
            bars.Add([.. bar.Select(word => TuneChord.Find(word) ?? throw line.Fault($"'{word}' is no chord"))]);
        }
        line.EndOptions();
    }

    /// <summary>The words of a line, those in brackets together.</summary>
    private static List<List<string>> Split(RecipeLine line, List<string> words)
    {
        var groups = new List<List<string>>();
        bool isOpen = false;
        foreach (string word in words)
        {
            if (!isOpen) groups.Add([]);
            if (word.StartsWith('(')) isOpen = true;
            groups[^1].Add(word.Trim('(', ')'));
            if (word.EndsWith(')')) isOpen = false;
        }
        return isOpen ? throw line.Fault("a bracket is not closed") : groups;
    }

    private static void ReadPattern(RecipeLine line, Dictionary<string, List<List<string>>> patterns, string section)
    {
        if (!patterns.TryGetValue(section, out var bars)) patterns[section] = bars = [];
        bars.Add([]);
        foreach (string word in line.Words.Skip(1))
        {
            // Only unbroken runs are taken apart: "x-.x" becomes four slots, while a word with a
            // pitch or a bracket stays whole.
            if (word == "|") bars.Add([]);
            else if (word.Length > 1 && word.All(static c => c is 'x' or 'X' or 'o' or '.' or '-')) bars[^1].AddRange(word.Select(static c => c.ToString()));
            else bars[^1].Add(word);
        }
        line.EndOptions();
        // A '|' at either end of a line also leaves an empty bar and is refused here.
        if (bars.Any(static bar => bar.Count == 0)) throw line.Fault("a bar is empty; a bar of silence is a single '.'");
    }

    private TunePart LayOut(RecipeLine line, Dictionary<string, List<List<string>>> patterns, int passes)
    {
        float late = line.Number("late", 0, 0, 10), hold = line.Number("hold", 1, 0.05f, 4), loose = line.Number("loose", 1, 0, 10);
        int octave = (int)line.Number("oct", 4, 0, 8);
        string heard = line.Text(Pass);
        if (heard.Any(static digit => digit is < '1' or > '9')) throw line.Fault($"pass={heard} should name passes, such as 13 for the first and the third");
        var part = new TunePart
        {
            Instrument = line.Words[0], Place = line.Place, Volume = line.Number("vol", 1, 0, 10), Pan = line.Number("pan", 0, -1, 1),
            Rhythms = [.. from bar in patterns.Values.SelectMany(static bars => bars)
                          select string.Join(' ', bar.Select(static word => word is "." or "-" ? word : "x"))],
            IsMelody = patterns.Values.Any(static bars => bars.Any(static bar => bar.Any(static word => MusicScale.TryPitch(word, out _)))),
        };
        line.EndOptions();
        // The seed comes from the place of the line, so moving a part within its file can change
        // its small shifts in time and loudness.
        var grit = new Grit(Grit.Seed(line.Place));
        int firstBar = 0, held = 0; // how many notes a "-" makes longer
        foreach (var (pass, section) in Enumerable.Range(1, passes).SelectMany(pass => order.Select(section => (pass, section))))
        {
            var harmony = chords[section];
            // A rest for a whole pass or section clears the held notes, else a "-" after it would
            // lengthen notes from before the gap.
            if (heard != "" && !heard.Contains((char)('0' + pass))) held = 0;
            else if (patterns.TryGetValue(section.ToString(), out var bars) || patterns.TryGetValue(Everywhere, out bars))
            {
                for (int bar = 0; bar < harmony.Count; bar++)
                {
                    // A pattern shorter than its section repeats, and starts again at its first
                    // bar whenever the section does.
                    var slots = Split(line, bars[bar % bars.Count]);
                    for (int i = 0; i < slots.Count; i++)
                    {
                        for (int k = 0; k < slots[i].Count; k++)
                        {
                            // Words in brackets divide their slot: in a bar of four slots, the
                            // second word of a pair in slot 1 runs from 0.375 to 0.5.
                            float from = (i + k / (float)slots[i].Count) / slots.Count, to = (i + (k + 1f) / slots[i].Count) / slots.Count;
                            float start = Moment(firstBar + bar, from), length = Moment(firstBar + bar, to) - start;
                            string word = slots[i][k];
                            if (word == "-")
                            {
                                // The last notes of the list are those struck together. After a
                                // "." held is 0, so a "-" there only prolongs the silence.
                                for (int n = part.Notes.Count - held; n < part.Notes.Count; n++)
                                    part.Notes[n] = part.Notes[n] with { Length = part.Notes[n].Length + length * hold };
                                continue;
                            }
                            held = 0;
                            if (word == ".") continue;
                            // With two chords, a word at 0.5 takes the second. The small addition
                            // keeps a share rounded slightly down from falling to the chord
                            // before.
                            var chord = harmony[bar][Math.Min((int)(from * harmony[bar].Length + 0.001f), harmony[bar].Length - 1)];
                            // The soft marks are tested first, so "X?" is soft.
                            float volume = word[0] == 'o' || word.EndsWith('?') ? 0.55f : word[0] == 'X' || word.EndsWith('!') ? 1.35f : 1;
                            // Looseness could pull the first note before the start, hence the
                            // floor of 0.
                            float at = MathF.Max(start + late + 0.004f * loose * grit.Next(), 0);
                            foreach (float pitch in Pitches(line, word.TrimEnd('!', '?'), chord, octave))
                            {
                                // Here held counts the notes already struck, so a chord is spread:
                                // its third note comes 24 ms after the first.
                                part.Notes.Add(new TuneNote(at + 0.012f * held, length * hold, pitch, volume * (1 + 0.08f * loose * grit.Next())));
                                held++;
                            }
                        }
                    }
                }
            }
            else held = 0;
            // Resting sections take their time too, which keeps all parts aligned.
            firstBar += harmony.Count;
        }
        if (part.Notes.Count == 0) throw line.Fault($"{part.Instrument} plays nothing");
        return part;
    }

    /// <summary>Seconds from the start; swing makes the first half of each beat longer.</summary>
    private float Moment(int bar, float share)
    {
        // The tiny addition keeps a beat that rounding left just short from counting as the end of
        // the one before. At swing 0.5 nothing moves; at 0.6 and tempo 120 the middle of a beat
        // comes after 0.3 s instead of 0.25.
        float beat = share * beats + 0.0001f, whole = MathF.Floor(beat), part = beat - whole;
        part = part < 0.5f ? part * 2 * swing : swing + (part - 0.5f) * 2 * (1 - swing);
        return bar * BarSeconds + (whole + part) * 60 / tempo;
    }

    private IEnumerable<float> Pitches(RecipeLine line, string word, TuneChord chord, int octave)
    {
        // A plain stroke names no pitch and gets a fixed one, the A above middle C, whatever the
        // chord.
        if (word is "x" or "X" or "o") return [69];
        if (word == "*") return Near(chord, octave);
        return word.Split('+').Select(one => Pitch(line, one, chord, octave));
    }

    private float Pitch(RecipeLine line, string word, TuneChord chord, int octave)
    {
        // Written notes win over steps and ignore both chord and octave.
        if (MusicScale.TryPitch(word, out float pitch)) return pitch;
        string bare = word.TrimEnd('\'', ',', '#', 'b');
        if (!int.TryParse(bare, NumberStyles.None, CultureInfo.InvariantCulture, out int step) || step is 0 or > 21)
            throw line.Fault($"'{word}' is neither a note such as f#4 nor a step such as 5");
        // Marks add up: "5,#" lies 11 half tones below "5".
        int shift = word[bare.Length..].Sum(static c => c switch { '\'' => 12, ',' => -12, '#' => 1, _ => -1 });
        // Octave 4 starts at 60, so root 2 with a step 7 half tones above it gives 69.
        return 12 * (octave + 1) + chord.Root + chord.Above(scale, step) + shift;
    }

    /// <summary>The whole chord in the octave around a place, so that one chord leads into the next by small steps.</summary>
    private IEnumerable<float> Near(TuneChord chord, int octave)
    {
        int lowest = 12 * (octave + 1) - 5;
        int[] steps = chord.HasSeventh ? [1, 3, 5, 7] : [1, 3, 5];
        // The second remainder is needed as C# keeps the sign of a negative one. In octave 4 all
        // pitches land in 55 to 66: root 0 with 0, 4 and 7 above it becomes 55, 60, 64. Sorting
        // makes LayOut spread them from low to high.
        return steps.Select(step => (float)(lowest + ((chord.Root + chord.Above(scale, step) - lowest) % 12 + 12) % 12)).Order();
    }
}
