/*
 * Times redraws on an offscreen canvas at two screen sizes. For each size the world is reset, the
 * screen sized, the scene filled and one frame run before the canvas is made; then a full redraw
 * and a redraw after one changed label go through the same timing loop. The resting window's
 * benchmark fills its screen with the same scene.
 */
using System.Diagnostics;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>Redraws a full screen of 300 sprites and 100 labels on the processor alone, whole and in part.</summary>
internal static class DrawingBenchmark
{
    public static void Run()
    {
        foreach (var (width, height) in new[] { (1366, 768), (2560, 1440) })
        {
            World.Reset();
            Screen.Resize(width, height);
            var labels = Fill();
            World.Frame();
            using var canvas = new OffscreenCanvas();
            Measure($"{width} x {height}, all of it", canvas.DrawAll);
            int round = 0;
            Measure($"{width} x {height}, one changed label", () =>
            {
                // The text differs at each call, so there is always something to redraw: label 0
                // gets "Hit 1", then "Hit 101" a hundred calls later.
                labels[round++ % 100].Text = $"Hit {round}";
                canvas.DrawChanges();
            });
        }
    }

    /// <summary>Puts everything on the screen and returns the labels.</summary>
    public static List<Label> Fill()
    {
        // The list must not come out empty, because the sprites pick their picture by a remainder
        // of its count.
        var names = Pictures.All.Select(picture => picture.Name).Where(name => Pictures.Get(name).Size.X is > 16 and < 64).ToList();
        var labels = new List<Label>();
        for (int i = 0; i < 300; i++)
        {
            new SceneObject($"sprite{i}") { Position = Place(i, 20) }.Add(new Sprite(names[i % names.Count], 32, 32));
        }
        for (int i = 0; i < 100; i++)
        {
            var text = new Label($"Lurker {i}/50", new TextStyle { Size = 9, Role = FontRole.Strong }, new TextLook { Outline = 1 });
            var label = new SceneObject($"label{i}") { Position = Place(i, 10) }.Add(text);
            labels.Add(label);
        }
        return labels;
    }

    /// <summary>
    /// Index 25 at 20 a row is column 5 of row 1, so x = (5 - 10) * 620 / 20 = -155 and y = (1 - 7)
    /// * 24 = -144.
    /// </summary>
    private static Vector2 Place(int index, int perRow) =>
        new((index % perRow - perRow / 2f) * 620 / perRow, (index / perRow - 7) * 24);

    private static void Measure(string what, Action draw)
    {
        // Thirty draws go untimed, to keep first-time costs out of the figures.
        for (int i = 0; i < 30; i++) draw();
        var times = new List<double>();
        for (int i = 0; i < 200; i++)
        {
            long start = Stopwatch.GetTimestamp();
            draw();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        times.Sort();
        // Of the 200 sorted times, index 100 is the middle, and index 198 leaves just one slower:
        // a single outlier does not show.
        Console.WriteLine($"{what}: {times[100]:0.00} ms (slowest of a hundred {times[198]:0.00})");
    }
}
