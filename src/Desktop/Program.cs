/*
 * Starts the game and turns whatever stops it into a message and an exit code. Run claims the
 * single running instance, opens the window, checks the shipped files and then hands over to the
 * window's loop. Exceptions that Run doesn't handle reach Main, where Failure.Explain finds words
 * for them.
 */
using System.Runtime.InteropServices;
using Gorvath.Engine;

namespace Gorvath.Desktop;

internal static class Program
{
    private const string Title = "Gorvath";

    private static int Main()
    {
        try
        {
            return Run();
        }
        catch (Exception e)
        {
            GameWindow.TellFailure(Title, Failure.Explain(e), e);
            return 1;
        }
    }

    private static int Run()
    {
        Fonts.Prepare(FontRole.Logo); // the first use of fonts is slow; the window opens meanwhile
        string data = Path.Combine(AppContext.BaseDirectory, "data");
        var damaged = Task.Run(() => ShippedFiles.FindDamaged(data));
        OneProgram? program;
        bool isInFront = false;
        try
        {
            program = OneProgram.TryStart() ?? OneProgram.Wait(out isInFront);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            GameWindow.TellFailure(Title, Failure.NoHome(Storage.Folder), e);
            return 1;
        }
        if (program is null)
        {
            if (isInFront) return 0; // the first one
            GameWindow.TellFailure(Title, Failure.IsRunning, new TimeoutException());
            return 1;
        }
        // Disposed in reverse order: the window goes first, then the claim on the single instance,
        // and both before Main's catch tells of a failure.
        using var held = program;
        using var window = new GameWindow(Title, 1366, 768);
        // Waits for the check begun above. The file name travels in the exception, because Explain
        // reads it from there.
        if (damaged.Result is { } file) throw new FileNotFoundException(null, file);
        NativeLibrary.Load("e_sqlite3", typeof(GameData).Assembly, null); // else it is missed only when a player waits for his rows
        FirstLanguage.Choose();
        GameStart.Begin();
        window.SetIcon(Pictures.Get("program_icon"));
        window.Run();
        return 0;
    }
}
