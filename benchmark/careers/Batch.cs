/*
 * Starts one child process per career, a limited number at a time, and gathers the reports that
 * they print as lines of JSON. Each child gets its own seed, counted up from the one in the
 * options. PlayOne turns a child that hangs or fails into a report with a fault, and keeps those
 * that came before. As children end in any order, the result is sorted by seed and run.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;

namespace Gorvath.Benchmark;

/// <summary>Plays careers, each in a process of its own: the game is one world, and a fault must not end the others.</summary>
internal static class Batch
{
    /// <summary>A run takes some seconds. One that takes this long never ends.</summary>
    private static readonly TimeSpan Limit = TimeSpan.FromMinutes(4);

    public static List<RunReport> Play(Options options)
    {
        // Several threads add to it at once, so it has to be a concurrent queue.
        var reports = new ConcurrentQueue<RunReport>();
        var processes = new ParallelOptions { MaxDegreeOfParallelism = options.Processes };
        Parallel.For(0, options.Careers, processes, career => PlayOne(options, options.Seed + career, reports));
        return [.. reports.OrderBy(static report => report.Seed).ThenBy(static report => report.Run)];
    }

    private static void PlayOne(Options options, int seed, ConcurrentQueue<RunReport> reports)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, ["career", .. options.ToWords(seed)])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            // A third less time for many short careers.
            Environment = { ["DOTNET_TieredPGO"] = "0", ["DOTNET_gcConcurrent"] = "0", ["DOTNET_GCgen0size"] = "8000000" },
        };
        using var player = Process.Start(start)!;
        // Errors are read alongside: a child that fills this pipe would otherwise block while its
        // output is awaited here.
        var errors = player.StandardError.ReadToEndAsync();
        // The run now awaited, one past the last reported, so that a hang or a crash is put down
        // to the right one.
        int run = 1;
        while (true)
        {
            var line = player.StandardOutput.ReadLineAsync();
            // The limit holds for each line, not for the whole career.
            if (!line.Wait(Limit))
            {
                player.Kill();
                Add(new RunReport { Seed = seed, Run = run, Faults = ["the game hangs"] });
                return;
            }
            // No more text means that the child has closed its output.
            if (line.Result is not { } text) break;
            var report = JsonSerializer.Deserialize<RunReport>(text)!;
            run = report.Run + 1;
            Add(report);
        }
        player.WaitForExit();
        if (player.ExitCode != 0) Add(new RunReport { Seed = seed, Run = run, Faults = [$"the game has ended: {errors.Result}"] });

        void Add(RunReport report)
        {
            reports.Enqueue(report);
            if (options.Tells) Console.WriteLine($"{report}");
            string where = $"run {report.Run}, {report.Hero} on floor {report.Floor}, {report.Mode}, {report.Difficulty}";
            foreach (string fault in report.Faults) Console.WriteLine($"FAULT career seed={seed} {where}: {fault}");
        }
    }
}
