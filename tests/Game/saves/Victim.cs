using System.Diagnostics;

namespace Gorvath.Tests;

/// <summary>The game as a program of its own that is killed without a warning.</summary>
internal static class Victim
{
    /// <summary>What it said until then.</summary>
    /// <param name="first">So many lines are waited for, then the delay begins.</param>
    public static List<string> RunAndKill(int first, TimeSpan delay, params string[] arguments)
    {
        using var program = Process.Start(new ProcessStartInfo("dotnet", [typeof(Victim).Assembly.Location, .. arguments]) { RedirectStandardOutput = true })!;
        var lines = new List<string>();
        while (lines.Count < first)
            lines.Add(program.StandardOutput.ReadLine() ?? throw new InvalidOperationException("It ended too early: " + string.Join(", ", lines)));
        program.WaitForExit(delay);
        program.Kill();
        while (program.StandardOutput.ReadLine() is { } line) lines.Add(line);
        program.WaitForExit();
        return lines;
    }
}
