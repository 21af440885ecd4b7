namespace Gorvath.Engine;

/// <summary>The handle of a running iterator.</summary>
public sealed class TimedTask
{
    private readonly IEnumerator<Wait> steps;
    private Wait wait;
    private long lastFrame = -1;
    private bool isStepping;

    internal TimedTask(SceneObject owner, IEnumerator<Wait> steps, string name)
    {
        Owner = owner;
        Name = name;
        this.steps = steps;
    }

    public string Name { get; }
    public bool IsRunning { get; private set; } = true;
    internal SceneObject Owner { get; }

    /// <summary>Ends it at once, or at its next wait when it is just running.</summary>
    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        if (!isStepping) steps.Dispose();
    }

    /// <summary>Runs up to the next wait when the present one is over.</summary>
    internal void Advance()
    {
        if (!IsRunning || isStepping || lastFrame == Clock.Frame) return;
        isStepping = true;
        try
        {
            if (!wait.IsOver) return;
            lastFrame = Clock.Frame;
            if (steps.MoveNext()) wait = steps.Current;
            else IsRunning = false;
        }
        catch (Exception e)
        {
            IsRunning = false;
            Log.Error($"the task {Name} of '{Owner}'", e);
        }
        finally
        {
            isStepping = false;
            if (!IsRunning) steps.Dispose();
        }
    }
}
