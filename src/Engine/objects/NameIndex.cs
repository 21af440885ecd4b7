namespace Gorvath.Engine;

/// <summary>Shown objects by name. Of several with one name the one shown longest answers.</summary>
internal sealed class NameIndex
{
    private readonly Dictionary<string, List<SceneObject>> shown = [];

    public void Add(SceneObject one)
    {
        if (!shown.TryGetValue(one.Name, out var list)) shown[one.Name] = list = new List<SceneObject>(1);
        list.Add(one);
    }

    public void Remove(SceneObject one)
    {
        if (shown.TryGetValue(one.Name, out var list) && list.Remove(one) && list.Count == 0) shown.Remove(one.Name);
    }

    public SceneObject? Find(string name) => shown.TryGetValue(name, out var list) ? list[0] : null;
}
