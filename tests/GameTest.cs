using Gorvath.Engine;

[assembly: CollectionBehavior(DisableTestParallelization = true)] // there is one scene and one clock

namespace Gorvath.Tests;

/// <summary>A test on a fresh, empty world and folder, with the same luck each time, whose clock it moves by hand. An error in the log fails it.</summary>
public abstract class GameTest : IDisposable
{
    private readonly Action<string, bool> previousSink = Log.Sink;
    private readonly string folder = Directory.CreateTempSubdirectory("gorvath").FullName;

    protected GameTest()
    {
        Storage.Folder = folder;
        World.Reset();
        (Chance.Rules, Chance.Looks) = (new Chance(1), new Chance(1));
        Screen.Resize(1366, 768);
        Log.Sink = (line, isError) =>
        {
            Lines.Add(line);
            if (isError) Errors.Add(line);
        };
    }

    protected List<string> Lines { get; } = [];

    /// <summary>Errors logged so far; a test that expects some clears them.</summary>
    protected List<string> Errors { get; } = [];

    public virtual void Dispose()
    {
        World.Reset();
        Log.Sink = previousSink;
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
        Assert.Empty(Errors);
    }
}
