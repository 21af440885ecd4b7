using System.Diagnostics;
using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>What the game takes in its window while the player only looks: memory and processor time, in the menu and on a floor.</summary>
internal static class WindowBenchmark
{
    /// <summary>Until all is drawn, compiled and composed.</summary>
    private const int Settling = 10;

    /// <summary>Long enough for what comes by only now and then.</summary>
    private const int Seconds = 60;

    private static readonly (int Width, int Height)[] Shapes =
        [(1024, 768), (1600, 900), (1280, 1024), (1920, 1080), (800, 600), (1440, 900), (1100, 1000), (1920, 800), (1280, 720), (1366, 768)];

    public static void Run()
    {
        string folder = Directory.CreateTempSubdirectory("gorvath").FullName;
        try
        {
            using var window = new GameWindow("Gorvath", 1366, 768);
            new Career(new Options()).Begin(folder);
            var watch = new SceneObject("watch");
            watch.KeepAcrossScenes();
            watch.Run(Measure(window, watch));
            window.Run();
        }
        finally
        {
            DbManagerEx.CloseDBConnection();
            Directory.Delete(folder, recursive: true);
        }
    }

    private static IEnumerator<Wait> Measure(GameWindow window, SceneObject watch)
    {
        // The way on which a player comes.
        CommonTooltip.Instance!.ShowLoading(GameData.GetMainLevelName(), closeWallAnimate: true, openWallAnimate: true, null);
        yield return Wait.For(watch.Run(Rest("menu")));
        GorvathScene.GotoLevel(1);
        yield return Wait.Until(static () => GameScenes.IsLoaded(GameData.GetGorvathLevelName())
            && CommonTooltip.GetInstance() is not { loading.isShowingLoading: true });
        yield return Wait.For(watch.Run(Rest("floor")));
        foreach (var (width, height) in Shapes)
        {
            window.Resize(width, height);
            yield return Wait.Seconds(2);
        }
        yield return Wait.For(watch.Run(Rest("floor, after ten window shapes")));
        App.Quit();
    }

    private static IEnumerator<Wait> Rest(string where)
    {
        yield return Wait.Seconds(Settling);
        using var process = Process.GetCurrentProcess();
        var before = process.TotalProcessorTime;
        yield return Wait.Seconds(Seconds);
        process.Refresh();
        Console.WriteLine($"{where}: {process.WorkingSet64 / 1e6:0} MB, {(process.TotalProcessorTime - before).TotalSeconds / Seconds:P1} of a core");
    }
}
