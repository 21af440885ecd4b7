using System.Numerics;
using System.Text.RegularExpressions;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>The whole game without a window, played as a person does: by clicks on what can be seen, and by keys.</summary>
public abstract partial class WholeGameTest : GameTest
{
    /// <summary>Where a text is missing or was not filled in, the screen showed these.</summary>
    private static readonly SortedSet<string> keys = [];

    protected WholeGameTest()
    {
        keys.Clear();
        FreshStart.Forget();
        Preferences.SetInt("IsDefalutLanuageChecked", 1);
        MorvaneConfig.DefaultLanguageType = LanguageType.eEn;
        GameData.hasTutorialForceShowed = true; // else every way leads there first
    }

    /// <summary>The game as if the player had come into this scene: texts and data are there.</summary>
    protected static void Begin(string scene)
    {
        GameStart.Begin();
        World.RunUntil(static () => SteamWork.GetInstance() is { isBooted: true });
        AsyncLoader.StartLoad(isChangeLanguage: false);
        AsyncLoader.isFirstEnter = false;
        GameScenes.Load(scene);
        World.Run(0.1f);
        Assert.True(GameScenes.IsLoaded(scene));
    }

    /// <summary>Moves the pointer there, presses and releases.</summary>
    protected static void Click(Vector2 at)
    {
        FindKeys();
        Hand.Click(at);
    }

    /// <summary>Clicks on a text that can be seen, given as its key or as it stands.</summary>
    protected static void Click(string text) =>
        Click(Seen(text)?.CanvasBounds.Center ?? throw new InvalidOperationException($"Nothing on the screen says \"{text}\""));

    protected static bool Sees(string text) => Seen(text) != null;

    protected static void Press(Gorvath.Engine.Key key) => Hand.Press(key);

    /// <summary>A button of the gamepad.</summary>
    protected static void PressPad(string button)
    {
        FindKeys();
        Hand.PressPad(button);
    }

    /// <summary>Runs until a scene stands and its doors are open.</summary>
    protected static bool Reaches(string scene) =>
        World.RunUntil(() => GameScenes.IsLoaded(scene) && CommonTooltip.GetInstance() is not { loading.isShowingLoading: true });

    public override void Dispose()
    {
        FindKeys();
        base.Dispose();
        FreshStart.Forget();
        GC.SuppressFinalize(this);
        Assert.Empty(keys);
    }

    private static Label? Seen(string text) => Labels.LastOrDefault(label => label.Text == text || label.Text == Localization.Get(text));

    private static IEnumerable<Label> Labels => World.Roots.SelectMany(static root => root.All<Label>()).Where(static label => label.IsOn);

    private static void FindKeys() => keys.UnionWith(Labels.SelectMany(static label => TextKey().Matches(label.Text)).Select(static found => found.Value));

    [GeneratedRegex(@"\b[a-z]{2,}(_[a-z0-9]+)+\b|\{\d\}")]
    private static partial Regex TextKey();
}
