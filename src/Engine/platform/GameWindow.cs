using System.Collections.Concurrent;
using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Gorvath.Engine;

/// <summary>The native window: feeds the input, moves the clock 60 times a second, shows what has changed.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    /// <summary>After a long stop (a sleeping laptop, a dragged window) the game goes on; it does not catch up.</summary>
    private const int MostFramesAtOnce = 4;

    private readonly SDL_Window* window;
    private readonly IPresenter presenter;
    private readonly WindowCursor cursor = new();
    private readonly ConcurrentQueue<Action> fromOutside = new();
    private readonly PosixSignalRegistration[] signals;
    private readonly Dictionary<SDL_JoystickID, nint> pads = [];
    private readonly FramePace pace = new();
    private (int Scene, int Width, int Height) arranged;
    private long nextAnswer, loadedIn, resizedIn, tidyAt;
    private bool isHidden, isPaused, takesText, hasPads, hasPicture;

    public GameWindow(string title, int width, int height)
    {
        SystemMemory.Prepare();
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8); // a termination signal saves; it does not ask
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8); // our pixels go straight to the system, not through a card
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8);
        SDL_SetHint(SDL_HINT_FORCE_RAISEWINDOW, "1"u8); // only a second start asks for it, and that is the player
        SDL_SetAppMetadata(title, "", title.ToLowerInvariant());
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new InvalidOperationException($"No window can be opened: {SDL_GetError()}");
        float scale = SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()); // 1.5 where the player has all things that much larger; 0 when nobody knows
        if (scale > 1) (width, height) = ((int)(width * scale), (int)(height * scale));
        SDL_Rect desk;
        if (SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &desk)) (width, height) = (Math.Min(width, desk.w), Math.Min(height, desk.h));
        bool hasCard = HasGraphicsCard();
        if (hasCard) GraphicsPresenter.Prepare();
        var flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        window = SDL_CreateWindow(title, width, height, hasCard ? flags | SDL_WindowFlags.SDL_WINDOW_OPENGL : flags);
        if (window == null && hasCard)
        {
            hasCard = false;
            window = SDL_CreateWindow(title, width, height, flags);
        }
        if (window == null) throw new InvalidOperationException($"No window can be opened: {SDL_GetError()}");
        SDL_SetWindowMinimumSize(window, 512, 384);
        XDesktop.SaveAtItsEnd(window);
        presenter = (hasCard ? GraphicsPresenter.TryCreate(window) : null) as IPresenter ?? new ProcessorPresenter(window);
        PosixSignal[] ends = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];
        signals = [.. ends.Select(signal => PosixSignalRegistration.Create(signal, TerminateSoon))];
        App.ReadClipboard = static () => SDL_GetClipboardText() ?? "";
        App.OpenAddress = static address =>
        {
            if (!SDL_OpenURL(address)) Log.Error($"{address} can't be opened: {SDL_GetError()}");
        };
        App.Raised += Raise;
        TakeSize();
        Pictures.DrawsAhead = true;
        SoundMixer.Output = new SoundOutput();
    }

    /// <summary>Why the program ends, for a player who has no console to read it in.</summary>
    /// <param name="sentence">What he can do about it; null when only the message of the error tells anything.</param>
    public static void TellFailure(string title, string? sentence, Exception e)
    {
        if (sentence is null) Log.Error("The game must end", e);
        else
        {
            Log.Error(sentence);
            Log.Info(e.ToString());
        }
        try
        {
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, MessageLines.Break(sentence ?? e.Message), null);
        }
        catch (DllNotFoundException) when (OperatingSystem.IsWindows())
        {
            _ = ShowSystemMessage(0, sentence ?? e.Message, title, 0x10); // with the sign of an error
        }
        catch (DllNotFoundException)
        {
            // The console has it.
        }
    }

    /// <summary>The picture that stands for the game in its frame, in the task bar and in the list of windows.</summary>
    public void SetIcon(Picture picture)
    {
        const int size = 128; // the system makes smaller ones of it
        var surface = WindowPicture.Draw(picture, size, size, size / picture.Size.Y);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    /// <summary>As if the player had drawn at its edge.</summary>
    public void Resize(int width, int height) => SDL_SetWindowSize(window, width, height);

    /// <summary>Runs the game until it quits.</summary>
    public void Run()
    {
        long step = Stopwatch.Frequency / Clock.StepsPerSecond;
        long due = Stopwatch.GetTimestamp();
        while (!App.IsQuitting)
        {
            long wake = due + (pace.Frames - 1) * step;
            long rest = ((wake - Stopwatch.GetTimestamp()) * 1000 - 1) / Stopwatch.Frequency + 1; // rounded up: no busy waiting
            bool isDisturbed = TakeEvents((int)Math.Max(0, rest));
            long now = Stopwatch.GetTimestamp();
            if (isDisturbed)
            {
                if (pace.Frames > 1) due = Math.Max(due, now); // the answer is seen from its first frame on
                pace.Wake();
            }
            if (App.IsQuitting || now < due + (pace.Frames - 1) * step) continue; // what is saved stands: not another step
            if (now - due > MostFramesAtOnce * step) due = now;
            while (now >= due + step && !App.IsQuitting)
            {
                RunFrame(null);
                due += step;
            }
            RunFrame(isHidden ? null : Present);
            due += step;
            Serve();
        }
    }

    public void Dispose()
    {
        App.Raised -= Raise;
        foreach (var signal in signals) signal.Dispose();
        cursor.Dispose();
        SoundMixer.Output?.Dispose();
        SoundMixer.Output = null;
        presenter.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    /// <summary>OpenGL without a card is slower than our own drawing on the processor and starts late.</summary>
    private static bool HasGraphicsCard() => Environment.GetEnvironmentVariable("GORVATH_DRAW") switch
    {
        "card" => true,
        "processor" => false,
        _ => !OperatingSystem.IsLinux() || Directory.Exists("/dev/dri") && Directory.EnumerateFileSystemEntries("/dev/dri", "renderD*").Any(),
    };

    private void RunFrame(Action? draw)
    {
        long changes = World.Changes;
        World.Frame(draw);
        pace.Note(World.Changes != changes);
    }

    private void Present()
    {
        presenter.Present();
        if (hasPicture) return;
        hasPicture = true;
        Log.Info($"first picture after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0} ms");
    }

    /// <summary>What the window does for the game beside showing it.</summary>
    private void Serve()
    {
        if (Pictures.TakeReady()) Renderer.Forget();
        if (SoundMixer.TakeFaded()) GC.Collect(2, GCCollectionMode.Forced, blocking: false); // 10 MB a minute that nobody would ask for soon
        if (!hasPads && Clock.Frame > Clock.StepsPerSecond) hasPads = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD) || true; // slow, so not at the start
        if (Clock.Frame >= nextAnswer)
        {
            nextAnswer = Clock.Frame + Clock.StepsPerSecond;
            SoundMixer.Output?.Serve();
            OneProgram.Answer(isInFront: (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0);
        }
        TidyUp();
        bool wantsText = TextField.Focused != null;
        if (wantsText == takesText) return;
        takesText = wantsText;
        if (wantsText) SDL_StartTextInput(window);
        else SDL_StopTextInput(window);
    }

    /// <summary>What was read, drawn and composed for a new scene or another size leaves a lot behind.</summary>
    private void TidyUp()
    {
        const int settled = 5 * Clock.StepsPerSecond;
        var shown = (Scenes.Count, Screen.PixelWidth, Screen.PixelHeight);
        if (shown != arranged)
        {
            if (shown.Count != arranged.Scene) loadedIn = Clock.Frame;
            if ((shown.PixelWidth, shown.PixelHeight) != (arranged.Width, arranged.Height)) resizedIn = Clock.Frame;
            (arranged, tidyAt) = (shown, Clock.Frame + settled);
        }
        if (Clock.Frame < tidyAt || pace.Frames == 1) return;
        tidyAt = long.MaxValue;
        PictureCache.FreeUnused(resizedIn, loadedIn);
        SystemMemory.GiveBack();
    }

    private void Raise()
    {
        SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
        XDesktop.BringToFront(window);
    }

    private void TerminateSoon(PosixSignalContext context)
    {
        context.Cancel = true; // the loop ends by itself, after the game has saved
        fromOutside.Enqueue(App.Terminate);
    }

    /// <summary>Some systems tell it twice, as a window and as a program.</summary>
    private void Pause(bool shouldPause)
    {
        if (isPaused == shouldPause) return;
        isPaused = shouldPause;
        App.Pause(shouldPause);
    }

    private void TakeSize()
    {
        int width, height;
        if (SDL_GetWindowSizeInPixels(window, &width, &height)) Screen.Resize(width, height);
    }

    /// <summary>Takes what has come, or waits up to so many milliseconds for something. False when nothing has.</summary>
    private bool TakeEvents(int milliseconds)
    {
        SDL_Event e;
        bool hasCome = milliseconds > 0 ? SDL_WaitEventTimeout(&e, milliseconds) : SDL_PollEvent(&e);
        if (hasCome)
        {
            do Take(e);
            while (SDL_PollEvent(&e));
        }
        while (fromOutside.TryDequeue(out var action)) action();
        return hasCome;
    }

    private void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT when OperatingSystem.IsLinux(): // the desktop is gone, and nobody sees a question
            case SDL_EventType.SDL_EVENT_TERMINATING:
                App.Terminate();
                break;
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                App.RequestClose();
                break;
            case SDL_EventType.SDL_EVENT_DID_ENTER_BACKGROUND or SDL_EventType.SDL_EVENT_WILL_ENTER_FOREGROUND:
                Pause(e.Type == SDL_EventType.SDL_EVENT_DID_ENTER_BACKGROUND);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                isHidden = true;
                Pause(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN or SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                isHidden = false;
                Renderer.Forget();
                Pause(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                TakeSize();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Input.Feed(InputEvent.Move(Place(e.motion.x, e.motion.y)) with { IsFinger = e.motion.which == SDL_TOUCH_MOUSEID });
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                TakeButton(e.button);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.Feed(InputEvent.Wheel(Place(e.wheel.mouse_x, e.wheel.mouse_y), e.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Input.Feed(InputEvent.KeyDown(WindowKeys.Of(e.key.key)));
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                Input.Feed(InputEvent.KeyUp(WindowKeys.Of(e.key.key)));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.Feed(InputEvent.Typed(Marshal.PtrToStringUTF8((nint)e.text.text) ?? ""));
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED:
                pads[e.gdevice.which] = (nint)SDL_OpenGamepad(e.gdevice.which);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED:
                if (pads.Remove(e.gdevice.which, out nint pad)) SDL_CloseGamepad((SDL_Gamepad*)pad);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN or SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP:
                if (WindowKeys.Of(e.gbutton) is { } button) Input.Feed(button);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION:
                if (WindowKeys.Of(e.gaxis) is { } axis) Input.Feed(axis);
                break;
        }
    }

    private void TakeButton(SDL_MouseButtonEvent e)
    {
        int button = e.button switch { 1 => Input.LeftButton, 3 => Input.RightButton, 2 => Input.MiddleButton, _ => -1 };
        if (button < 0) return;
        var at = Place(e.x, e.y);
        Input.Feed((e.down ? InputEvent.Press(at, button) : InputEvent.Release(at, button)) with { IsFinger = e.which == SDL_TOUCH_MOUSEID });
    }

    /// <summary>Events count in the window's own points, of which a dense screen has fewer than pixels.</summary>
    private Vector2 Place(float x, float y)
    {
        float density = SDL_GetWindowPixelDensity(window);
        return Screen.ToCanvas(x * density, y * density);
    }

    [DllImport("user32", EntryPoint = "MessageBoxW", CharSet = CharSet.Unicode)]
    private static extern int ShowSystemMessage(nint owner, string text, string title, uint kind);
}
