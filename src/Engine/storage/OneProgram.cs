namespace Gorvath.Engine;

/// <summary>
/// Two programs on one folder would undo each other's saves. The first one holds a lock; a second one asks it to come to
/// the front and leaves.
/// </summary>
public sealed class OneProgram : IDisposable
{
    private const string LockName = "running.lock";
    private const string CallName = "running.call";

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

    /// <summary>Once a second is enough: answers a second start.</summary>
    public static void Answer()
    {
        if (!Storage.Exists(CallName)) return;
        Storage.Delete(CallName);
        App.Raise();
    }

    public void Dispose() => held.Dispose();
}
