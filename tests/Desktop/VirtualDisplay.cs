/*
 * Runs Xvfb as a display in memory, so that a test can start a program on it, click with xdotool
 * and read the colours of its picture. The constructor waits until the server has given its
 * number, which Start and Click pass on as DISPLAY. Look reads the picture from a file that the
 * server keeps in the temporary folder, so this works just until Dispose, which stops the server
 * and then deletes the folder.
 */
using System.Buffers.Binary;
using System.Diagnostics;

namespace Gorvath.Tests;

/// <summary>A display without a screen, whose picture can be read and whose mouse can be moved.</summary>
internal sealed class VirtualDisplay : IDisposable
{
    public const int Width = 1366, Height = 768;

    private readonly string folder = Directory.CreateTempSubdirectory("gorvath-display").FullName;
    private readonly Process server;

    public VirtualDisplay()
    {
        string arguments = $"-displayfd 1 -screen 0 {Width}x{Height}x24 -nolisten tcp -fbdir {folder}";
        server = Process.Start(new ProcessStartInfo("Xvfb", arguments) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        // With -displayfd 1 the server picks a free number and writes it to its output once it is
        // ready. ReadLine waits for that; a number 99 gives ":99".
        Name = ":" + server.StandardOutput.ReadLine();
    }

    public static bool IsThere => IsInstalled("Xvfb") && IsInstalled("xdotool");

    public string Name { get; }

    /// <summary>Starts a program whose window opens here.</summary>
    public Process Start(string program, string home) =>
        Process.Start(new ProcessStartInfo(program)
        {
            Environment = { ["DISPLAY"] = Name, ["GORVATH_HOME"] = home, ["SDL_VIDEO_DRIVER"] = "x11" },
            RedirectStandardError = true,
        })!;

    public void Click(int x, int y)
    {
        const string press = "sleep 0.1 mousedown 1 sleep 0.1 mouseup 1";
        using var mouse = Process.Start(new ProcessStartInfo("xdotool", $"mousemove {x} {y} {press}") { Environment = { ["DISPLAY"] = Name } })!;
        // The click has been sent when this returns, but the program may not have answered yet, so
        // a caller has to wait for the effect.
        mouse.WaitForExit();
    }

    /// <summary>The colours of points all over the screen.</summary>
    public int[] Look()
    {
        // Every twelfth pixel both ways gives 113 * 64 = 7232 points.
        const int step = 12;
        byte[] dump = File.ReadAllBytes(Path.Combine(folder, "Xvfb_screen0")); // a header of big-endian words, a colour table, then the pixels
        int Word(int index) => BinaryPrimitives.ReadInt32BigEndian(dump.AsSpan(index * 4));
        // Word 0 is the header's size, word 19 the number of colours at 12 bytes each, word 12 the
        // bytes in a line. A header of 160 bytes and 256 colours would put the pixels at 160 +
        // 3072 = 3232.
        int pixels = Word(0) + Word(19) * 12, line = Word(12);
        return [.. from y in Enumerable.Range(0, Height / step)
                   from x in Enumerable.Range(0, Width / step)
                   select BitConverter.ToInt32(dump, pixels + y * step * line + x * step * 4) & 0xffffff];
    }

    public void Dispose()
    {
        server.Kill();
        server.WaitForExit();
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private static bool IsInstalled(string program) =>
        (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator).Any(folder => File.Exists(Path.Combine(folder, program)));
}
