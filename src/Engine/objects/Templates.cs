namespace Gorvath.Engine;

/// <summary>
/// Objects made by path. A template is a factory in code, registered once at start-up; it builds a tree and returns its root.
/// The components of the tree are created when all of it stands.
/// </summary>
public static class Templates
{
    private static readonly Dictionary<string, Func<SceneObject>> Factories = [];

    /// <summary>A later registration of the same path replaces the earlier one.</summary>
    public static void Register(string path, Func<SceneObject> build) => Factories[path] = build;

    public static bool Has(string path) => Factories.ContainsKey(path);

    public static SceneObject Instantiate(string path, SceneObject? parent = null, bool isActive = true) =>
        TryInstantiate(path, parent, isActive) ?? throw new KeyNotFoundException($"there is no template '{path}'");

    /// <summary>The new object, or null when no template has that path.</summary>
    public static SceneObject? TryInstantiate(string path, SceneObject? parent = null, bool isActive = true) =>
        Factories.TryGetValue(path, out var build) ? Make(build, parent, isActive) : null;

    /// <summary>The same for a tree that is built on the spot.</summary>
    public static SceneObject Make(Func<SceneObject> build, SceneObject? parent = null, bool isActive = true) => World.BuildTree(() =>
    {
        var root = build();
        if (parent != null) root.SetParent(parent);
        if (!isActive) root.SetActive(false);
        return root;
    });
}
