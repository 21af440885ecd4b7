namespace Gorvath.Engine;

/// <summary>All timed tasks, worked in the order in which they were started.</summary>
internal sealed class TaskRunner
{
    private readonly List<TimedTask> tasks = [];
    private readonly List<(SceneObject Owner, double Due)> farewells = [];

    public TimedTask Run(SceneObject owner, IEnumerator<Wait> steps, string name)
    {
        var task = new TimedTask(owner, steps, MethodOf(name));
        task.Advance();
        if (!owner.IsShown) task.Stop(); // hidden is still
        if (!task.IsRunning) return task;
        tasks.Add(task);
        owner.HasTasks = true;
        return task;
    }

    /// <summary>FadeAway of "other.FadeAway(0.5f)".</summary>
    private static string MethodOf(string call)
    {
        if (call.IndexOf('(') is >= 0 and var bracket) call = call[..bracket];
        return call[(call.LastIndexOf('.') + 1)..];
    }

    /// <summary>A null name stops all of the object.</summary>
    public void Stop(SceneObject owner, string? name)
    {
        if (!owner.HasTasks) return;
        for (int i = 0; i < tasks.Count; i++)
        {
            if (tasks[i].Owner == owner && (name is null || tasks[i].Name == name)) tasks[i].Stop();
        }
        if (name is null) owner.HasTasks = false;
    }

    public void DestroyLater(SceneObject owner, float seconds) => farewells.Add((owner, Clock.Time + seconds));

    /// <summary>Tasks that start in this pass have made their first step and wait for the next frame.</summary>
    public void Advance()
    {
        for (int i = 0, count = tasks.Count; i < count; i++) tasks[i].Advance();
        tasks.RemoveAll(static task => !task.IsRunning);
        for (int i = farewells.Count - 1; i >= 0; i--)
        {
            if (farewells[i].Due > Clock.Time + 0.0005) continue;
            farewells[i].Owner.Destroy();
            farewells.RemoveAt(i);
        }
    }

    public void Clear()
    {
        foreach (var task in tasks.ToArray()) task.Stop();
        tasks.Clear();
        farewells.Clear();
    }
}
