/*
 * Joins folders and template names; only paths that go through GetUIPrefabPath depend on the
 * screen's shape.
 */
namespace Gorvath;

/// <summary>Where the templates are found.</summary>
public static partial class GameData
{
    public static string GetUIPrefabPath(string name) => (IsIOS169 ? "UI_iPhone/" : "UI/") + name;

    /// <summary>
    /// "x" gives "UI_iPhone/root_prefab/x" on a wide screen and "UI/root_prefab/x" otherwise.
    /// </summary>
    public static string GetRootPrefabPath(string name) => GetUIPrefabPath("root_prefab/" + name);

    public static string GetBattlePrefabPath(string name) => "Battle/" + name;

    public static string GetFxPrefabPath(string name) => "Animations/Particle/" + name;

    public static string GetFxWZXPrefabPath(string name) => GetFxPrefabPath(name);

    public static string GetSpriteSheetAnimationPrefabPath(string name) => "Animations/Sprite_Sheet/" + name;
}
