using Gorvath.Engine;

namespace Gorvath.Desktop;

internal static class Program
{
    private static int Main()
    {
        try
        {
            return Run();
        }
        catch (Exception e)
        {
            GameWindow.TellFailure("Gorvath", e);
            return 1;
        }
    }

    private static int Run()
    {
        Fonts.Prepare(FontRole.Logo); // the first use of fonts is slow; the window opens meanwhile
        using var program = OneProgram.TryStart();
        if (program is null) return 0; // the first one comes to the front
        using var window = new GameWindow("Gorvath", 1366, 768);
        GameStart.Begin();
        window.Run();
        return 0;
    }
}
