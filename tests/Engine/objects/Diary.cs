/*
 * Records the hooks of a component as "name.hook" in one list that all diaries share, so a test
 * can compare the order across several objects. A test may hang its own action on three of the
 * hooks.
 */
using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

/// <summary>Writes down every hook that runs on it.</summary>
public sealed class Diary : Component
{
    public static List<string> Entries { get; } = [];

    public Action? WhenCreated { get; init; }
    public Action? WhenStarted { get; init; }
    public Action? WhenStepped { get; set; }

    /// <summary>
    /// Empties the list as well, so the next call gives just what came after this one.
    /// </summary>
    public static string Read()
    {
        string all = string.Join(" ", Entries);
        Entries.Clear();
        return all;
    }

    protected override void OnCreated() => Write("created", WhenCreated);
    protected override void OnEnabled() => Write("enabled");
    protected override void OnStarted() => Write("started", WhenStarted);
    protected override void OnStep() => Write("step", WhenStepped);
    protected override void OnLateStep() => Write("late");
    protected override void OnDisabled() => Write("disabled");
    protected override void OnDestroyed() => Write("destroyed");

    private void Write(string what, Action? then = null)
    {
        // Written before the action runs, so what the action sets off comes after it in the list.
        Entries.Add($"{Name}.{what}");
        then?.Invoke();
    }
}
