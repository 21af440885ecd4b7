using System.Globalization;

namespace Gorvath.Tests;

/// <summary>
/// Kills the program in the middle of runs, changes of floors among them: the next start goes on at the last floor that was
/// entered, with the gold of that moment. GORVATH_KILLS sets how often.
/// </summary>
public sealed class KilledWhilePlayingTests
{
    private static readonly int Kills = int.TryParse(Environment.GetEnvironmentVariable("GORVATH_KILLS"), CultureInfo.InvariantCulture, out int kills) ? kills : 3;

    [Fact]
    public void The_run_goes_on_where_the_last_floor_began()
    {
        string folder = Directory.CreateTempSubdirectory("gorvath").FullName;
        var chance = new Random(2);
        var last = (Name: "over", Floor: 0, Gold: 0);
        for (int kill = 1; kill <= Kills; kill++)
        {
            var said = PlayAndKill(folder, kill, TimeSpan.FromMilliseconds(chance.Next(200, 2500)));
            var (found, floor) = (said[0], said.Find(static line => line.Name == "floor"));
            string story = $"kill {kill}: {last}, then {string.Join(", ", said)}";
            bool isKnown = found.Gold == last.Gold && (floor.Floor == last.Floor || last.Name == "over" && floor.Floor <= 1);
            bool isNext = floor.Floor == last.Floor + 1; // it was just being written
            Assert.True(kill == 1 || floor.Name is null || isKnown || isNext || last.Floor > 0 && found.Floor == 0, story); // the last: he had died
            if (floor.Name != null) last = said[^1];
        }
        Assert.Empty(Directory.GetFiles(folder, "*.damaged*"));
        Directory.Delete(folder, recursive: true);
    }

    private static List<(string Name, int Floor, int Gold)> PlayAndKill(string folder, int seed, TimeSpan delay) =>
        Victim.RunAndKill(1, delay, folder, seed.ToString(CultureInfo.InvariantCulture)).ConvertAll(static line =>
        {
            string[] words = line.Split(' ');
            return (words[0], words[1] is "True" ? 1 : words[1] is "False" ? 0 : int.Parse(words[1], CultureInfo.InvariantCulture), int.Parse(words[2], CultureInfo.InvariantCulture));
        });
}
