/*
 * Prints a summary of many runs: how deep they go, when they are won, what kills, and what is
 * bought and found. Print leaves out runs with faults and prints nothing if no others remain.
 * Small helpers turn a selection of runs into a range, a share or a mean, and Line sets them in
 * columns. The first win is sought per career and relies on each career's runs coming in order, as
 * Batch returns them.
 */
using System.Globalization;

namespace Gorvath.Benchmark;

/// <summary>How players fare, in a few lines that can be compared from change to change.</summary>
internal static class CareerTable
{
    /// <summary>
    /// Heroes with fewer runs are left out of the comparison, as their average says little.
    /// </summary>
    private const int FewRuns = 8;

    public static void Print(string title, IReadOnlyList<RunReport> all)
    {
        // A run with a fault may have been cut short, and its floor and death would distort the
        // figures.
        RunReport[] runs = [.. all.Where(static run => run.Faults.Count == 0)];
        if (runs.Length == 0) return;
        var careers = runs.GroupBy(static run => run.Seed).ToArray();
        Console.WriteLine($"\n{title}: {runs.Length} runs in {careers.Length} careers, "
            + $"{runs.Average(static run => run.Minutes):0.0} minutes and {runs.Average(static run => run.Clicks):0} clicks a run");
        Line("first runs", $"half of them end on floors {Middle(runs.Where(static run => run.Run <= 3))}");
        Line("all runs", $"half of them end on floors {Middle(runs)}");
        FirstWin(careers);
        Line("won", $"{Share(runs, static run => run.IsWon)} of all runs, {Share(Between(26, 35), static run => run.IsWon)} of the runs 26 to 35");
        var deaths = runs.Where(static run => !run.IsWon).ToArray();
        Line("killed by", $"{Share(deaths, static run => run.IsKillerRanged)} archers; {Top(deaths)}");
        Heroes(runs);
        Line("begun with something bought",
            $"{Share(runs, static run => run.IsPrepared)} of all runs, {Share(Between(28, 32), static run => run.IsPrepared)} of the runs 28 to 32");
        Line("begun with a perk or hero more",
            $"{Share(runs, static run => run.IsRicher)} of all runs, {Share(Between(28, 32), static run => run.IsRicher)} of the runs 28 to 32");
        // The second figure is the purse at the end less the gold at the start, so it is negative
        // when a run eats into savings.
        Line("gold of a run", $"{Mean(runs, static run => run.Spent)} spent on the way, {Mean(runs, static run => run.Purse - run.Gold)} more in the purse");
        Line("first magic item",
            $"by floor 2 {MagicBy(2)}, by floor 3 {MagicBy(3)}, by floor 5 {MagicBy(5)}, never {Share(runs, static run => run.MagicFloor == 0)}");
        // Run 10 of all careers makes one line, run 20 the next. The figures are those with which
        // the run began.
        foreach (var tenth in runs.Where(static run => run.Run % 10 == 0).GroupBy(static run => run.Run).OrderBy(static group => group.Key))
        {
            Line($"before run {tenth.Key}", $"{Mean(tenth, static run => run.Gold)} gold, {Mean(tenth, static run => run.Stones)} stones, "
                + $"{Mean(tenth, static run => run.Perks)} levels of perks, {Mean(tenth, static run => run.Heroes, "0.0")} heroes");
        }

        // Both ends are included. Careers too short to reach the range give an empty array, which
        // Share shows as a dash.
        RunReport[] Between(int first, int last) => [.. runs.Where(run => run.Run >= first && run.Run <= last)];
        // Floor 0 stands for no magic item found; without the first test those runs would count as
        // the earliest.
        string MagicBy(int floor) => Share(runs, run => run.MagicFloor > 0 && run.MagicFloor <= floor);
    }

    private static void FirstWin(IGrouping<int, RunReport>[] careers)
    {
        // A career without a win gets the largest integer, so it sorts last and also counts as
        // later than run 40. First wins in runs 12 and 30 and a career without any give run 30 in
        // the middle, 12 as the earliest and 1 of 3 without.
        int[] first = [.. careers.Select(static career => career.FirstOrDefault(static run => run.IsWon)?.Run ?? int.MaxValue).Order()];
        // With an even number of careers this is the upper of the two middle ones.
        int middle = first[first.Length / 2];
        string half = middle == int.MaxValue ? "half of the careers have none" : $"run {middle} in the middle";
        string earliest = first[0] == int.MaxValue ? "never" : $"run {first[0]}";
        Line("first win", $"{half}, the earliest {earliest}, {first.Count(static run => run > 40)} of {first.Length} careers without one by run 40");
    }

    private static void Heroes(RunReport[] runs)
    {
        // The first character of the enum's name is cut off for the table.
        var heroes = runs.GroupBy(static run => run.Hero).Where(static group => group.Count() >= FewRuns)
            .Select(static group => (Name: $"{group.Key}"[1..], Floors: group.Average(static run => run.Floor)))
            .OrderByDescending(static hero => hero.Floors).ToArray();
        // With a single hero left there is nothing to compare.
        if (heroes.Length < 2) return;
        // Average floors of 12 for the best and 8 for the worst give 1.50; 1.00 would mean that
        // all fare alike.
        string ratio = string.Create(CultureInfo.InvariantCulture, $"{heroes[0].Floors / heroes[^1].Floors:0.00}");
        var floors = heroes.Select(static hero => string.Create(CultureInfo.InvariantCulture, $"{hero.Name} {hero.Floors:0.0}"));
        Line("best hero to worst", $"{ratio}: {string.Join(", ", floors)}");
    }

    /// <summary>From the first quarter to the third.</summary>
    private static string Middle(IEnumerable<RunReport> runs)
    {
        // Sorted floors 1 to 8 give indices 2 and 6, so "3 to 7". No runs give a dash, as there is
        // no index to read.
        int[] floors = [.. runs.Select(static run => run.Floor).Order()];
        return floors.Length == 0 ? "-" : $"{floors[floors.Length / 4]} to {floors[floors.Length * 3 / 4]}";
    }

    /// <summary>
    /// The percentages are of all deaths, not of the five killers shown, so they need not add up to
    /// a hundred.
    /// </summary>
    private static string Top(RunReport[] deaths) => string.Join(", ",
        deaths.GroupBy(static run => run.Killer).OrderByDescending(static group => group.Count()).Take(5)
            .Select(group => $"{group.Key} {100f * group.Count() / deaths.Length:0} %"));

    /// <summary>
    /// Average throws on an empty sequence, so callers must pass at least one run.
    /// </summary>
    private static string Mean(IEnumerable<RunReport> runs, Func<RunReport, double> figure, string format = "0") =>
        runs.Average(figure).ToString(format, CultureInfo.InvariantCulture);

    /// <summary>
    /// The array lets a lazy sequence be counted twice but run once, and the dash avoids a division
    /// by zero. One of eight gives "12.5 %", one of four "25 %".
    /// </summary>
    private static string Share(IEnumerable<RunReport> runs, Func<RunReport, bool> isMeant)
    {
        var list = runs.ToArray();
        return list.Length == 0 ? "-" : string.Create(CultureInfo.InvariantCulture, $"{100f * list.Count(isMeant) / list.Length:0.#} %");
    }

    private static void Line(string name, string value) => Console.WriteLine($"  {name,-32}{value}");
}
