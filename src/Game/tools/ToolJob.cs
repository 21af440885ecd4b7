using Gorvath.Engine;

namespace Gorvath;

/// <summary>Long work of a developer's tool, on threads of its own. It does not begin again before all of it has ended.</summary>
internal sealed class ToolJob(string name)
{
    private int workCount;

    /// <summary>Parts that have not ended yet.</summary>
    public int WorkCount => Volatile.Read(ref workCount);

    public bool IsWorking => WorkCount > 0;

    public void Start(params Action[] parts)
    {
        if (Interlocked.CompareExchange(ref workCount, parts.Length, 0) != 0) return;
        foreach (var part in parts) new Thread(() => Do(part)) { IsBackground = true, Name = name }.Start();
    }

    /// <summary>An error ends this part alone; the game goes on.</summary>
    private void Do(Action part)
    {
        try
        {
            part();
        }
        catch (Exception e)
        {
            Log.Error(name, e);
        }
        finally
        {
            Interlocked.Decrement(ref workCount);
        }
    }
}
