using System.Globalization;

namespace Gorvath.Tests;

/// <summary>
/// Kills the program while it saves, again and again on the same folder: each next start has the last finished save, or
/// the one that was just being written. GORVATH_KILLS sets how often.
/// </summary>
public sealed class KilledWhileSavingTests
{
    private static readonly int Kills =
        int.TryParse(Environment.GetEnvironmentVariable("GORVATH_KILLS"), CultureInfo.InvariantCulture, out int kills) ? kills : 5;

    [Fact]
    public void Every_next_start_has_the_last_finished_save()
    {
        string folder = Directory.CreateTempSubdirectory("gorvath").FullName;
        var chance = new Random(1);
        int saved = 0;
        for (int kill = 0; kill <= Kills; kill++)
        {
            var lines = Victim.RunAndKill(2, TimeSpan.FromMilliseconds(chance.Next(0, 50)), folder);
            Assert.True(lines[0] == $"found {saved}" || lines[0] == $"found {saved + 1}", $"kill {kill}: saved {saved}, {lines[0]}");
            saved = int.Parse(lines[^1]["saved ".Length..], CultureInfo.InvariantCulture);
        }
        Assert.True(saved > Kills);
        Assert.Empty(Directory.GetFiles(folder, "*.damaged*"));
        Directory.Delete(folder, recursive: true);
    }
}
