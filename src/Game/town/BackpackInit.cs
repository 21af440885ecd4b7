namespace Gorvath;

/// <summary>The bag's window: it does not open yet.</summary>
public static class BackpackInit
{
    public static bool isOpen => false;

    /// <summary>Lies above the window, for what flies to its counters.</summary>
    public static Engine.SceneObject? fxPanel => null;

    public static void Reset(bool withTopBar) { }

    public static void SetLevel(int level) { }

    public static void Show(BackpackType type) { }

    public static void CloseIfOpen() { }
}
