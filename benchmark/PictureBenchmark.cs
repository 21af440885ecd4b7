using System.Diagnostics;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>What pictures cost before they can be copied: reading the table, and the first drawing of each.</summary>
internal static class PictureBenchmark
{
    public static void Run()
    {
        using (new OffscreenCanvas()) { } // the drawing library is loaded by now, as in the game
        long start = Stopwatch.GetTimestamp();
        int count = Pictures.All.Count;
        Console.WriteLine($"table of {count} pictures: {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0.0} ms");
        Looks.Register();
        Screen.Resize(1366, 768);
        var times = new List<(double Time, string Name)>();
        foreach (var picture in Pictures.All)
        {
            start = Stopwatch.GetTimestamp();
            picture.Prepare(picture.Size).Wait();
            times.Add((Stopwatch.GetElapsedTime(start).TotalMilliseconds, picture.Name));
        }
        Console.WriteLine($"all drawn: {times.Sum(static one => one.Time):0} ms");
        foreach (var (time, name) in times.OrderByDescending(static one => one.Time).Take(25)) Console.WriteLine($"{time,6:0.0} ms  {name}");
    }
}
