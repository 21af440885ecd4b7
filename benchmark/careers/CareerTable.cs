using System.Globalization;

namespace Gorvath.Benchmark;

/// <summary>How players fare, in a few lines that can be compared from change to change.</summary>
internal static class CareerTable
{
    private const int FewRuns = 8;

    public static void Print(string title, IReadOnlyList<RunReport> all)
    {
        RunReport[] runs = [.. all.Where(static run => run.Faults.Count == 0)];
        if (runs.Length == 0) return;
        var careers = runs.GroupBy(static run => run.Seed).ToArray();
        Console.WriteLine($"\n{title}: {runs.Length} runs in {careers.Length} careers, {runs.Average(static run => run.Minutes):0.0} minutes and {runs.Average(static run => run.Clicks):0} clicks a run");
        Line("first runs", $"half of them end on floors {Middle(runs.Where(static run => run.Run <= 3))}");
        Line("all runs", $"half of them end on floors {Middle(runs)}");
        FirstWin(careers);
        Line("won", $"{Share(runs, static run => run.IsWon)} of all runs, {Share(runs.Where(static run => run.Run is >= 26 and <= 35), static run => run.IsWon)} of the runs 26 to 35");
        var deaths = runs.Where(static run => !run.IsWon).ToArray();
        Line("killed by", $"{Share(deaths, static run => run.IsKillerRanged)} archers; {Top(deaths)}");
        Heroes(runs);
        Line("begun with something bought", $"{Share(runs, static run => run.IsPrepared)} of all runs, {Share(runs.Where(static run => run.Run is >= 28 and <= 32), static run => run.IsPrepared)} of the runs 28 to 32");
        Line("begun with a perk or hero more", $"{Share(runs, static run => run.IsRicher)} of all runs, {Share(runs.Where(static run => run.Run is >= 28 and <= 32), static run => run.IsRicher)} of the runs 28 to 32");
        Line("gold of a run", string.Create(CultureInfo.InvariantCulture, $"{runs.Average(static run => run.Spent):0} spent on the way, {runs.Average(static run => run.Purse - run.Gold):0} more in the purse"));
        Line("first magic item", $"by floor 2 {Share(runs, static run => run.MagicFloor is 1 or 2)}, by floor 3 {Share(runs, static run => run.MagicFloor is > 0 and <= 3)}, by floor 5 {Share(runs, static run => run.MagicFloor is > 0 and <= 5)}, never {Share(runs, static run => run.MagicFloor == 0)}");
        foreach (var tenth in runs.Where(static run => run.Run % 10 == 0).GroupBy(static run => run.Run).OrderBy(static group => group.Key))
        {
            Line($"before run {tenth.Key}", string.Create(CultureInfo.InvariantCulture,
                $"{tenth.Average(static run => run.Gold):0} gold, {tenth.Average(static run => run.Stones):0} stones, {tenth.Average(static run => run.Perks):0} levels of perks, {tenth.Average(static run => run.Heroes):0.0} heroes"));
        }
    }

    private static void FirstWin(IGrouping<int, RunReport>[] careers)
    {
        int[] first = [.. careers.Select(static career => career.FirstOrDefault(static run => run.IsWon)?.Run ?? int.MaxValue).Order()];
        int middle = first[first.Length / 2];
        Line("first win", $"{(middle == int.MaxValue ? "half of the careers have none" : $"run {middle} in the middle")}, the earliest {(first[0] == int.MaxValue ? "never" : $"run {first[0]}")}, {first.Count(static run => run > 40)} of {first.Length} careers without one by run 40");
    }

    private static void Heroes(RunReport[] runs)
    {
        var heroes = runs.GroupBy(static run => run.Hero).Where(static group => group.Count() >= FewRuns)
            .Select(static group => (Name: $"{group.Key}"[1..], Floors: group.Average(static run => run.Floor))).OrderByDescending(static hero => hero.Floors).ToArray();
        if (heroes.Length < 2) return;
        Line("best hero to worst", string.Create(CultureInfo.InvariantCulture, $"{heroes[0].Floors / heroes[^1].Floors:0.00}: ") + string.Join(", ", heroes.Select(static hero => string.Create(CultureInfo.InvariantCulture, $"{hero.Name} {hero.Floors:0.0}"))));
    }

    /// <summary>From the first quarter to the third.</summary>
    private static string Middle(IEnumerable<RunReport> runs)
    {
        int[] floors = [.. runs.Select(static run => run.Floor).Order()];
        return floors.Length == 0 ? "-" : $"{floors[floors.Length / 4]} to {floors[floors.Length * 3 / 4]}";
    }

    private static string Top(RunReport[] deaths) => string.Join(", ", deaths.GroupBy(static run => run.Killer).OrderByDescending(static group => group.Count()).Take(5)
        .Select(group => $"{group.Key} {100f * group.Count() / deaths.Length:0} %"));

    private static string Share(IEnumerable<RunReport> runs, Func<RunReport, bool> isMeant)
    {
        var list = runs.ToArray();
        return list.Length == 0 ? "-" : string.Create(CultureInfo.InvariantCulture, $"{100f * list.Count(isMeant) / list.Length:0.#} %");
    }

    private static void Line(string name, string value) => Console.WriteLine($"  {name,-32}{value}");
}
