using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The scenes of the game. Most have a second name for wide screens: which of both holds is decided when the scene is
/// loaded, and stays so until the next load, however the window's size changes.
/// </summary>
public static class GameScenes
{
    private static readonly Dictionary<string, (string Ordinary, string Wide)> Twins = [];
    private static readonly Dictionary<string, string> Backdrops = [];
    private static (string Scene, bool IsWide)? shape;

    /// <summary>Every scene once, by its ordinary name.</summary>
    public static IEnumerable<string> All => Twins.Values.Select(static twins => twins.Ordinary).Distinct();

    /// <summary>The shape for which the present scene was made; before the first one, that of the window.</summary>
    public static bool IsWide => shape is var (scene, isWide) && scene == Scenes.Current ? isWide : IsScreenWide;

    private static bool IsScreenWide => Screen.Ratio > 1.7f;

    /// <summary>One builder serves both names.</summary>
    /// <param name="backdrop">The picture behind all others, if the way to this scene leads through the doors.</param>
    public static void Register(string name, string wideName, Action build, string? backdrop = null)
    {
        if (backdrop != null) Backdrops[name] = backdrop;
        foreach (string one in (ReadOnlySpan<string>)[name, wideName])
        {
            Twins[one] = (name, wideName);
            Scenes.Register(one, () =>
            {
                shape = (one, IsScreenWide);
                build();
            });
        }
    }

    /// <summary>Draws the largest picture of a scene while the doors close. Earlier it would only lie in memory.</summary>
    public static void Prepare(string name)
    {
        if (Backdrops.TryGetValue(TwinsOf(name).Ordinary, out string? backdrop)) UI.Prepare(backdrop);
    }

    /// <summary>Loads it, under whichever name, for the shape that the window has now.</summary>
    public static SceneLoad Load(string name)
    {
        var twins = TwinsOf(name);
        return Scenes.Load(IsScreenWide ? twins.Wide : twins.Ordinary);
    }

    /// <summary>Whether this kind of scene stands, in whatever shape.</summary>
    public static bool IsLoaded(string name) => TwinsOf(name) == TwinsOf(Scenes.Current);

    private static (string Ordinary, string Wide) TwinsOf(string name) => Twins.GetValueOrDefault(name, (name, name));
}
