using System.Buffers.Binary;
using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>
/// "sounds FOLDER OUT [PART OF A NAME]": renders the recipes of a folder, writes each as a WAV file and lists how
/// long and how loud it is, what it cost, how its end leads into its beginning and what small loudspeakers lose of it;
/// of a tune also how it is balanced, and which notes lie outside its key.
/// </summary>
internal static class SoundSheets
{
    public static int Run(string[] args)
    {
        if (args.Length < 2)
        {
            Console.Error.WriteLine("sounds FOLDER OUT [PART OF A NAME]");
            return 2;
        }
        foreach (string file in Directory.GetFiles(args[0], "*.txt").Order(StringComparer.Ordinal))
            SoundRecipes.Read(Path.GetFileName(file), File.ReadAllText(file));
        Directory.CreateDirectory(args[1]);
        Console.WriteLine($"{"clip",-24} {"seconds",8} {"loud",7} {"peak",5} {"ms",5} {"seam",5} {"small",5}");
        int faults = 0;
        foreach (string path in Sounds.Paths.ToArray())
        {
            if (!path.Contains('/') || args.Length > 2 && !Path.GetFileName(path).Contains(args[2], StringComparison.Ordinal)) continue;
            if (Sounds.Find(path) is not { } clip)
            {
                faults++;
                continue;
            }
            long start = Stopwatch.GetTimestamp();
            var sound = clip.Render();
            double cost = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            short[] all = AllPasses(sound, clip.Recipe);
            Console.WriteLine(FormattableString.Invariant($"{clip.Name,-24} {all.Length / 2.0 / Sound.Rate,8:0.00} {sound.Loudness,7:0.0} {sound.Peak,5:0.00} ")
                + FormattableString.Invariant($"{cost,5:0} {Seam(clip.Recipe, all),5} {Small(all),5:0.0}  {TuneFigures.Of(clip.Recipe)}"));
            if (Strangers(clip.Recipe) is not "" and var strangers) Console.WriteLine("    " + strangers);
            WriteWave(Path.Combine(args[1], clip.Name + ".wav"), all);
        }
        if (args.Length == 2) TuneFigures.PrintPairs();
        return faults == 0 ? 0 : 1;
    }

    /// <summary>Everything that is heard before a tune begins again.</summary>
    public static short[] AllPasses(RenderedSound sound, SoundRecipe recipe)
    {
        sound.Complete(recipe);
        return [.. Enumerable.Range(0, recipe.Passes).SelectMany(pass => sound.Pass(pass).ToArray())];
    }

    /// <summary>The jump from the last sample of a loop to its first, against the largest one shortly before: above 1 it clicks.</summary>
    private static string Seam(SoundRecipe recipe, short[] samples)
    {
        if (!recipe.IsLoop) return "";
        int largest = 1;
        for (int i = Math.Max(samples.Length - Sound.Rate / 5, 2); i < samples.Length; i++) largest = Math.Max(largest, Math.Abs(samples[i] - samples[i - 2]));
        return FormattableString.Invariant($"{Math.Max(Math.Abs(samples[0] - samples[^2]), Math.Abs(samples[1] - samples[^1])) / (float)largest:0.0}");
    }

    /// <summary>The decibels that small loudspeakers lose, which play nothing below 250 Hz.</summary>
    private static float Small(short[] samples)
    {
        float[] all = [.. samples.Select(static sample => sample / (float)short.MaxValue)], rest = new float[all.Length];
        Filter first = default, second = default;
        first.Tune(250, 0.54f); // the two together are flat above
        second.Tune(250, 1.3f);
        for (int i = 0; i < all.Length; i += 2)
        {
            var heard = second.High(first.High(Vector128.Create(all[i], all[i + 1], 0, 0)));
            (rest[i], rest[i + 1]) = (heard[0], heard[1]);
        }
        return Loudness.Peak(rest) - Loudness.Peak(all);
    }

    /// <summary>Notes outside the key, and half tones that rub against each other for a while: wanted, or a slip of the pen.</summary>
    private static string Strangers(SoundRecipe recipe)
    {
        if (recipe.Tune is not { } tune) return "";
        var notes = tune.Parts.Where(TuneFigures.IsPitched)
            .SelectMany(static part => part.Notes.Select(note => (part.Instrument, Note: note))).OrderBy(static one => one.Note.At).ToList();
        var found = notes.Where(one => !tune.Scale.Has((int)one.Note.Pitch)).GroupBy(static one => (one.Instrument, one.Note.Pitch))
            .Select(static same => $"{same.Key.Instrument} {NameOf(same.Key.Pitch)} x{same.Count()}").ToList();
        for (int i = 0; i < notes.Count; i++)
        {
            for (int k = i + 1; k < notes.Count && notes[k].Note.At < notes[i].Note.At + notes[i].Note.Length - 0.4f; k++)
            {
                int apart = Math.Abs((int)(notes[i].Note.Pitch - notes[k].Note.Pitch));
                if (notes[k].Note.Length < 0.4f || apart % 12 is not (1 or 11)) continue;
                string voices = $"{notes[i].Instrument} {NameOf(notes[i].Note.Pitch)}/{notes[k].Instrument} {NameOf(notes[k].Note.Pitch)}";
                found.Add(FormattableString.Invariant($"{notes[k].Note.At:0.0}s {voices}"));
            }
        }
        return string.Join(", ", found);
    }

    private static string NameOf(float pitch) => "c c# d eb e f f# g g# a bb b".Split(' ')[(int)pitch % 12] + ((int)pitch / 12 - 1);

    private static void WriteWave(string path, short[] samples)
    {
        Span<byte> head = stackalloc byte[44];
        int size = samples.Length * sizeof(short);
        "RIFF"u8.CopyTo(head);
        BinaryPrimitives.WriteInt32LittleEndian(head[4..], 36 + size);
        "WAVEfmt "u8.CopyTo(head[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(head[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(head[20..], 1); // plain samples
        BinaryPrimitives.WriteInt16LittleEndian(head[22..], 2);
        BinaryPrimitives.WriteInt32LittleEndian(head[24..], Sound.Rate);
        BinaryPrimitives.WriteInt32LittleEndian(head[28..], Sound.Rate * 4);
        BinaryPrimitives.WriteInt16LittleEndian(head[32..], 4);
        BinaryPrimitives.WriteInt16LittleEndian(head[34..], 16);
        "data"u8.CopyTo(head[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(head[40..], size);
        using var file = File.Create(path);
        file.Write(head);
        file.Write(MemoryMarshal.AsBytes<short>(samples));
    }
}
