using System.Diagnostics;

namespace Gorvath.Benchmark;

/// <summary>
/// Starts the game that stands beside this program several times: first picture, then memory and processor time while the
/// opening story rolls.
/// </summary>
internal static class StartBenchmark
{
    private const int Rounds = 5;

    public static void Run()
    {
        string program = Environment.GetEnvironmentVariable("GORVATH_PROGRAM")
            ?? Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? "gorvath.exe" : "gorvath");
        for (int round = 0; round < Rounds; round++)
        {
            string home = Directory.CreateTempSubdirectory("gorvath").FullName;
            var start = new ProcessStartInfo(program) { RedirectStandardError = true, Environment = { ["GORVATH_HOME"] = home, ["GORVATH_LOG"] = "1" } };
            using var game = Process.Start(start)!;
            string? line;
            while ((line = game.StandardError.ReadLine()) != null && !line.Contains("first picture")) { }
            Thread.Sleep(9000); // the logos are over by then
            game.Refresh();
            var before = game.TotalProcessorTime;
            Thread.Sleep(5000);
            game.Refresh();
            double use = (game.TotalProcessorTime - before).TotalSeconds / 5;
            Console.WriteLine($"{line}; {game.WorkingSet64 / 1e6:0} MB; {use:P1} of a core in the story");
            game.Kill();
            game.WaitForExit();
            Directory.Delete(home, true);
        }
    }
}
