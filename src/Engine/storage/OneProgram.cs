namespace Gorvath.Engine;

/// <summary>
/// Two programs on one folder would undo each other's saves. The first one holds a lock; a second one asks it to come to
/// the front, and leaves when it is there.
/// </summary>
public sealed class OneProgram : IDisposable
{
    private const string LockName = "running.lock";

    /// <summary>In milliseconds; a slow machine opens its window within this time.</summary>
    private const int Patience = 7000, Pause = 100;

    private readonly FileStream held;

    /// <summary>Each desktop has its own: a player may have left the game on another one, and its window can't come to him.</summary>
    private static string CallName =>
        $"running{string.Concat((Environment.GetEnvironmentVariable("DISPLAY") ?? "").Split(':')[^1].TakeWhile(char.IsDigit))}.call"; // of ":0.0", too

    private OneProgram(FileStream held) => this.held = held;

    /// <summary>Null when another program has the folder; it has been called then.</summary>
    public static OneProgram? TryStart()
    {
        Directory.CreateDirectory(Storage.Folder);
        if (TryHold() is { } program) return program;
        File.WriteAllText(Storage.PathOf(CallName), "");
        return null;
    }

    /// <summary>
    /// Waits for the first one. It may end instead, as after a quick new start: then the folder is free, and the result is not null.
    /// </summary>
    /// <param name="isAnswered">Whether it has come to the front. One that hangs does not, nor one whose window is out of reach.</param>
    public static OneProgram? Wait(out bool isAnswered)
    {
        for (int waited = 0; !(isAnswered = !Storage.Exists(CallName)) && waited <= Patience; waited += Pause)
        {
            if (TryHold() is { } program) return program;
            Thread.Sleep(Pause);
        }
        Storage.Delete(CallName); // nobody waits any more
        return null;
    }

    /// <summary>Once a second is enough: answers a second start as soon as the player has the window before him.</summary>
    public static void Answer(bool isInFront)
    {
        if (!Storage.Exists(CallName)) return;
        if (isInFront) Storage.Delete(CallName);
        else App.Raise();
    }

    public void Dispose() => held.Dispose();

    private static OneProgram? TryHold()
    {
        try
        {
            var held = new FileStream(Storage.PathOf(LockName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            Storage.Delete(CallName);
            return new OneProgram(held);
        }
        catch (IOException)
        {
            return null;
        }
    }
}
