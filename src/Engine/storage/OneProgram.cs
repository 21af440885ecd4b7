namespace Gorvath.Engine;

/// <summary>
/// Two programs on one folder would undo each other's saves. The first one holds a lock; a second one asks it to come to
/// the front and leaves.
/// </summary>
public sealed class OneProgram : IDisposable
{
    private const string LockName = "running.lock";
    private const string CallName = "running.call";

    /// <summary>In milliseconds; a slow machine opens its window within this time.</summary>
    private const int Patience = 7000, Pause = 100;

    private readonly FileStream held;

    private OneProgram(FileStream held) => this.held = held;

    /// <summary>Null when another program has the folder; it has been called then.</summary>
    public static OneProgram? TryStart()
    {
        Directory.CreateDirectory(Storage.Folder);
        try
        {
            var held = new FileStream(Storage.PathOf(LockName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            Storage.Delete(CallName);
            return new OneProgram(held);
        }
        catch (IOException)
        {
            File.WriteAllText(Storage.PathOf(CallName), "");
            return null;
        }
    }

    /// <summary>Whether the first one answers; one that hangs does not.</summary>
    public static bool IsAnswered()
    {
        for (int waited = 0; Storage.Exists(CallName); waited += Pause)
        {
            if (waited > Patience) return false;
            Thread.Sleep(Pause);
        }
        return true;
    }

    /// <summary>Once a second is enough: answers a second start.</summary>
    public static void Answer()
    {
        if (!Storage.Exists(CallName)) return;
        Storage.Delete(CallName);
        App.Raise();
    }

    public void Dispose() => held.Dispose();
}
