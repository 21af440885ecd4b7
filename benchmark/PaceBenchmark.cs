using System.Diagnostics;
using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>How much processor time the game takes without a window, once it is warm: a click with the round that follows it, and a new floor.</summary>
internal static class PaceBenchmark
{
    private const int Runs = 4, Floors = 3000;

    public static void Run()
    {
        string folder = Directory.CreateTempSubdirectory("gorvath").FullName;
        try
        {
            var career = new Career(new Options());
            career.Begin(folder);
            int run = 0;
            for (; run < Runs; run++) career.PlayRun(run);
            int clicks = 0;
            double turns = Measure(() =>
            {
                for (; run < Runs * 2; run++) clicks += career.PlayRun(run).Clicks;
            });
            Console.WriteLine($"{turns * 1000 / clicks:0.00} ms a turn ({clicks} clicks)");
            Enter(Floors); // until all is compiled for good
            Console.WriteLine($"{Floors / Measure(static () => Enter(Floors)):0} floors a second");
        }
        finally
        {
            World.Reset();
            DbManagerEx.CloseDBConnection();
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>Floors 1 to 20, over and over.</summary>
    private static void Enter(int count)
    {
        for (int i = 0; i < count; i++)
        {
            GameData.SetCurrentLevel(i % 20 + 1);
            GameScenes.Load(GameData.GetGorvathLevelName());
            World.Frame(); // the last floor goes
            World.Frame(); // the new one is filled
        }
    }

    private static double Measure(Action work)
    {
        using var process = Process.GetCurrentProcess();
        var before = process.TotalProcessorTime;
        work();
        process.Refresh();
        return (process.TotalProcessorTime - before).TotalSeconds;
    }
}
