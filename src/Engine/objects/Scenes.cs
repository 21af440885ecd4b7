namespace Gorvath.Engine;

/// <summary>Scenes by name. Loading replaces everything but the persistent objects, between two frames.</summary>
public static class Scenes
{
    private static readonly Dictionary<string, Action> Builders = [];
    private static SceneLoad? pending;

    /// <summary>The name of the scene that stands, empty before the first.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>How many have stood since the start.</summary>
    internal static int Count { get; private set; }

    /// <summary>The builder makes the scene's root objects; their components are created when all of them stand.</summary>
    public static void Register(string name, Action build) => Builders[name] = build;

    /// <summary>Asks for a scene; it stands after the end of this frame. A second request before that replaces the first.</summary>
    public static SceneLoad Load(string name)
    {
        if (!Builders.ContainsKey(name)) throw new KeyNotFoundException($"there is no scene '{name}'");
        return pending = new SceneLoad(name);
    }

    internal static void Advance()
    {
        if (pending is not { } load) return;
        pending = null;
        foreach (var root in World.RootList.ToArray())
        {
            if (!root.IsPersistent) root.Destroy();
        }
        World.FreeAll();
        Current = load.Name;
        Count++;
        try
        {
            World.BuildTrees(Builders[load.Name]);
        }
        catch (Exception e)
        {
            Log.Error($"the scene '{load.Name}'", e);
        }
        finally
        {
            load.IsDone = true;
            World.Invalidate();
        }
    }

    internal static void Clear()
    {
        pending = null;
        Current = "";
    }
}
