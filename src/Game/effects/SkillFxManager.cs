using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Turns what happens into what is seen, and starts the rules that effects hold. Every operation makes one effect from its
/// template, on the hero's layer unless it says otherwise, and hands it what it needs before it starts. Without a layer there
/// is no effect. Split by topic.
/// </summary>
public static partial class SkillFxManager
{
    private static readonly Dictionary<LanguageType, string> Suffixes = new() { [LanguageType.eRus] = "_ru", [LanguageType.eChsHexie] = "_cn" };

    private static SceneObject? HeroLayer => Hero.GetCurHero()?.battleLayer3;

    /// <summary>Marks of what was found out.</summary>
    private static SceneObject? RevealLayer => GameData.GetLayerByName(BoardLayer.Effects);

    /// <summary>Gold and keys are seen above the open bag, too.</summary>
    private static SceneObject? CounterLayer => BackpackInit.fxPanel.OrNone() ?? HeroLayer;

    /// <summary>Some words have a look of their own in a language.</summary>
    public static string GetMutiLanguagePrefab(string originName) => originName + Suffixes.GetValueOrDefault(MorvaneConfig.GetInstance().language, "");

    private static SceneObject? Particle(string name, Vector2 position, Action<SceneObject>? fill = null) =>
        Show(GameData.GetFxPrefabPath(name), HeroLayer, position, fill);

    private static SceneObject? Sheet(string name, Vector2 position, Action<SceneObject>? fill = null) =>
        Show(GameData.GetSpriteSheetAnimationPrefabPath(name), HeroLayer, position, fill);

    /// <param name="fill">Runs when it is in its place, and before it is shown.</param>
    private static SceneObject? Show(string path, SceneObject? layer, Vector2 position, Action<SceneObject>? fill)
    {
        if (layer is null) return null;
        var made = Templates.Instantiate(path, layer, isActive: false);
        made.Position = position;
        fill?.Invoke(made);
        made.SetActive(true);
        return made;
    }
}
