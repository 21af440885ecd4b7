using System.Diagnostics;

namespace Gorvath.Tests;

/// <summary>Whoever can't start the game learns what to do about it.</summary>
public sealed class StartTests
{
    [Fact]
    public void A_folder_that_cant_be_written_is_told_by_name()
    {
        string file = Path.GetTempFileName(), home = Path.Combine(file, "home"); // nobody can make a folder in a file
        try
        {
            var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "gorvath"))
            {
                RedirectStandardError = true,
                Environment = { ["GORVATH_HOME"] = home, ["SDL_VIDEO_DRIVER"] = "offscreen" },
            };
            using var game = Process.Start(start)!;
            string told = game.StandardError.ReadToEnd();
            game.WaitForExit();
            Assert.Equal(1, game.ExitCode);
            Assert.StartsWith($"Gorvath can't write to {home}", told);
            Assert.DoesNotContain("   at ", told);
        }
        finally
        {
            File.Delete(file);
        }
    }
}
