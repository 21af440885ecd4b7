namespace Gorvath.Benchmark;

/// <summary>Players with sense, and how they fare: what every change of the rows is measured with.</summary>
internal static class CareersBenchmark
{
    /// <summary>Without a difficulty all three are played; the harder ones by those who have every perk.</summary>
    public static void Run(string[] words)
    {
        var options = Options.Read(words, new Options());
        bool isOne = Array.Exists(words, static word => word.StartsWith("difficulty=", StringComparison.Ordinal));
        Options[] lines = isOne ? [options] :
        [
            options,
            options with { Difficulty = SceneMode.eNightmare, Perks = int.MaxValue },
            options with { Difficulty = SceneMode.eHell, Perks = int.MaxValue },
        ];
        foreach (var line in lines) CareerTable.Print($"{line.Difficulty}"[1..] + (line.Perks > 0 ? " with perks" : ""), Batch.Play(line));
    }

    /// <summary>Whole runs over all modes, difficulties and heroes, with clicks at random in between: it looks for faults.</summary>
    public static int Soak(string[] words)
    {
        var options = Options.Read(words, new Options { Careers = 100, Runs = 10, Silly = 300 });
        var runs = Batch.Play(options);
        int faulty = runs.Count(static run => run.Faults.Count > 0);
        Console.WriteLine($"{runs.Count} runs, {runs.Sum(static run => run.Clicks)} clicks, {faulty} runs with a fault");
        foreach (var kind in runs.GroupBy(static run => (run.Mode, run.Difficulty)).OrderBy(static group => group.Key))
            Console.WriteLine($"  {kind.Key.Mode}, {kind.Key.Difficulty}: {kind.Count()} runs, the deepest to floor {kind.Max(static run => run.Floor)}");
        return faulty == 0 ? 0 : 1;
    }
}
