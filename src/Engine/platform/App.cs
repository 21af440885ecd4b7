namespace Gorvath.Engine;

/// <summary>The life of the program. The window and tests tell it what happens, the game answers.</summary>
public static class App
{
    /// <summary>Asked when the window is to be closed; false keeps it open.</summary>
    public static Func<bool> MayClose { get; set; } = static () => true;

    /// <summary>The system ends the program: save now, nothing can be asked any more.</summary>
    public static event Action? Terminating;

    /// <summary>True when the window is minimised or the program goes to the background, false when it comes back.</summary>
    public static event Action<bool>? Paused;

    /// <summary>The text that was copied elsewhere.</summary>
    public static Func<string> ReadClipboard { get; set; } = static () => "";

    /// <summary>Opens an address in the program that the system has for it: a browser, a mail program.</summary>
    public static Action<string> OpenAddress { get; set; } = static _ => { };

    /// <summary>Asks the window to come to the front.</summary>
    public static event Action? Raised;

    public static bool IsQuitting { get; private set; }

    /// <summary>The program leaves its loop after this frame.</summary>
    public static void Quit() => IsQuitting = true;

    /// <summary>The close button, or the system's wish to close the window.</summary>
    public static void RequestClose()
    {
        if (MayClose()) Quit();
    }

    /// <summary>May be told twice, by the desktop and by a signal: what was saved must not be saved again from what the first time has left.</summary>
    public static void Terminate()
    {
        if (IsQuitting) return;
        Terminating?.Invoke();
        Quit();
    }

    public static void Raise() => Raised?.Invoke();

    public static void Pause(bool isPaused) => Paused?.Invoke(isPaused);

    internal static void Reset()
    {
        IsQuitting = false;
        MayClose = static () => true;
        OpenAddress = static _ => { };
        Terminating = null;
        Paused = null;
        MouseCursor.Reset();
    }
}
