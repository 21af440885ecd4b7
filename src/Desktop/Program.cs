using System.Diagnostics;
using Gorvath.Engine;

namespace Gorvath.Desktop;

internal static class Program
{
    private static int Main()
    {
        var start = Process.GetCurrentProcess().StartTime;
        using var window = new GameWindow("Gorvath", 1366, 768);
        var box = new SceneObject("box");
        box.Add(new Shade(Color.Hex(0x8b7350), 100, 60));
        box.Add(new RotationTween { To = 90, Duration = 2, PlaysAtOnce = true });
        Console.WriteLine($"window {(Clock.Calendar() - start).TotalMilliseconds}");
        box.Run(Tell(start));
        window.Run();
        return 0;
    }
    static IEnumerator<Wait> Tell(DateTime start) { yield return Wait.Frame; yield return Wait.Frame; Console.WriteLine($"second frame {(Clock.Calendar() - start).TotalMilliseconds}");  yield return Wait.Seconds(3); var p = Process.GetCurrentProcess(); var cpu=p.TotalProcessorTime; Console.WriteLine($"{p.WorkingSet64/1e6} MB, cpu {cpu.TotalMilliseconds}"); yield return Wait.Seconds(5); p.Refresh(); Console.WriteLine($"cpu over 5 s idle {(p.TotalProcessorTime-cpu).TotalMilliseconds}"); }
}
