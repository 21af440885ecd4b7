using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// A panel that is made from a template by path, once, and then kept under that path. The curtain clears all of them at each
/// change of scene.
/// </summary>
public class QVXPanel : JoyStickComponent
{
    private static readonly Dictionary<string, QVXPanel> mExistPanels = [];

    private bool isWide;

    /// <summary>The path under which it is kept; empty for parts of the dialog manager's own template.</summary>
    public string PrefabPath { get; private set; } = "";

    public UIPanelInActiveType inActiveType = UIPanelInActiveType.eDestroy;

    /// <summary>The panel of that path, made if there is none. Null for an empty path or one without a template.</summary>
    public static T? AddPanelTo<T>(string? path, SceneObject parent) where T : QVXPanel
    {
        if (string.IsNullOrEmpty(path)) return null;
        if (mExistPanels.GetValueOrDefault(path).OrNone() is { Owner.IsLeaving: false } known)
        {
            if (known.isWide == GameData.IsIOS169) return (T)known;
            known.Owner.Destroy(); // made for a window of another shape
        }
        if (Templates.TryInstantiate(GameData.GetRootPrefabPath(path), parent, isActive: false) is not { } root)
        {
            Log.Info($"There is no panel \"{path}\"");
            return null;
        }
        (root.Position, root.Scale) = (Vector2.Zero, Vector2.One);
        UILocalization.DoRestore(root, MorvaneConfig.GetInstance().language);
        var made = root.Need<T>();
        if (root.Get<Newcomer>() is null) root.AddNewcomer();
        (made.PrefabPath, made.isWide) = (path, GameData.IsIOS169);
        mExistPanels[path] = made;
        return made;
    }

    /// <summary>The panel kept under that path, or null; never makes one.</summary>
    public static T? GetPanel<T>(string? path) where T : QVXPanel => (T?)mExistPanels.GetValueOrDefault(path ?? "").OrNone();

    public static void ClearAll()
    {
        foreach (var (path, panel) in mExistPanels.ToArray())
        {
            if (panel.Exists()) panel.Clear();
            else mExistPanels.Remove(path);
        }
    }

    /// <summary>Hides or ends it, as its template says.</summary>
    public void Clear()
    {
        if (inActiveType == UIPanelInActiveType.eDisappear)
        {
            Owner.SetActive(false);
            return;
        }
        mExistPanels.Remove(PrefabPath);
        Owner.Destroy();
    }

    protected override JoyStickPanelPriority Band => JoyStickPanelPriority.eToolTip;
}
