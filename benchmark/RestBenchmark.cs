using System.Diagnostics;
using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>What a window with 300 sprites and 100 labels costs while nothing in it moves.</summary>
internal static class RestBenchmark
{
    private const int Seconds = 10;

    public static void Run()
    {
        using var window = new GameWindow("Gorvath", 1366, 768);
        DrawingBenchmark.Fill();
        new SceneObject("watch").Run(Measure());
        window.Run();
    }

    private static IEnumerator<Wait> Measure()
    {
        yield return Wait.Seconds(5); // all is drawn and compiled by then
        using var process = Process.GetCurrentProcess();
        var before = process.TotalProcessorTime;
        yield return Wait.Seconds(Seconds);
        process.Refresh();
        Console.WriteLine($"{(process.TotalProcessorTime - before).TotalSeconds / Seconds:P1} of a core at rest");
        App.Quit();
    }
}
