using System.Globalization;

namespace Gorvath.Tests;

/// <summary>
/// Kills the program at any moment of gatehouse, temple and floors: the next start has the last finished save or the one that was
/// being written, so that gold and goods agree. GORVATH_KILLS sets how often.
/// </summary>
public sealed class KilledWhilePlayingTests
{
    private static readonly int Kills =
        int.TryParse(Environment.GetEnvironmentVariable("GORVATH_KILLS"), CultureInfo.InvariantCulture, out int kills) ? kills : 3;

    [Fact]
    public void Everything_waits_as_it_was_saved()
    {
        string folder = Directory.CreateTempSubdirectory("gorvath").FullName;
        var chance = new Random(3);
        List<string> before = [];
        for (int kill = 1; kill <= Kills; kill++)
        {
            var said = Victim.RunAndKill(1, TimeSpan.FromMilliseconds(chance.Next(100, 2500)), folder, kill.ToString(CultureInfo.InvariantCulture));
            string found = said[0]["found: ".Length..];
            Assert.True(kill == 1 || IsExpected(before, found), $"kill {kill}: {found}, after\n{string.Join('\n', before)}");
            before = said;
        }
        Assert.Empty(Directory.GetFiles(folder, "*.damaged*"));
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The last that was kept, or what came after it. What a floor has brought is told only when it is saved: then its number tells.</summary>
    private static bool IsExpected(List<string> said, string found)
    {
        int last = said.FindLastIndex(static line => !line.StartsWith("will", StringComparison.Ordinal));
        if (said.Skip(last).Any(line => line.EndsWith(": " + found, StringComparison.Ordinal))) return true;
        int floor = Floor(said[last]), next = Floor(found);
        return next == floor + 1 || next == 0 && floor > 0; // the next floor was just being written, or he had died
    }

    private static int Floor(string line) => int.Parse(line.Split("floor ")[1].Split(',')[0], CultureInfo.InvariantCulture);
}
