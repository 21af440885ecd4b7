using System.Globalization;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>
/// Leads through all screens of the game, room by room, without a window. A room is a walk that calls <see cref="Show"/>
/// whenever something new can be seen.
/// </summary>
public abstract partial class Gallery : WholeGameTest
{
    private static readonly Dictionary<string, Action<Gallery>> Walks = new()
    {
        ["start"] = static one => one.ShowStart(),
        ["town"] = static one => one.ShowTown(),
        ["gatehouse"] = static one => one.ShowGatehouse(),
        ["temple"] = static one => one.ShowTemple(),
        ["tutorial"] = static one => one.ShowTutorial(),
        ["floors"] = static one => one.ShowFloors(),
        ["page"] = static one => one.ShowPage(),
        ["bag"] = static one => one.ShowBag(),
        ["shops"] = static one => one.ShowShops(),
        ["dialogs"] = static one => one.ShowDialogs(),
        ["monsters"] = static one => one.ShowMonsters(),
        ["things"] = static one => one.ShowThings(),
        ["sides"] = static one => one.ShowSides(),
        ["talks"] = static one => one.ShowTalks(),
        ["endings"] = static one => one.ShowEndings(),
    };

    protected const string UsualSize = "1366x768";

    private static readonly string[] Sizes = [UsualSize, "1024x768", "2560x1080"];

    /// <summary>Rooms that show a few windows with hundreds of texts.</summary>
    private static readonly string[] Large = ["floors", "shops", "monsters", "things", "talks"];

    private static readonly LanguageType[] Languages = Enum.GetValues<LanguageType>();

    /// <summary>Whether somebody has asked for certain rooms, sizes or languages.</summary>
    protected static bool IsChosen => Asked("ROOMS") != null || Asked("SIZES") != null || Asked("LANGUAGES") != null;

    /// <summary>What was asked for, with everything of what was not named.</summary>
    protected static IEnumerable<(string Room, string Size, LanguageType Language)> Chosen =>
        from language in Languages
        where IsAsked("LANGUAGES", GameMacro.languageName[(int)language])
        from size in Sizes
        where IsAsked("SIZES", size)
        from room in Walks.Keys
        where IsAsked("ROOMS", room)
        select (room, size, language);

    /// <summary>Each room once, most of them twice, so that all sizes and languages have their turn.</summary>
    protected static IEnumerable<(string Room, string Size, LanguageType Language)> Mixed =>
        Walks.Keys.Concat(Walks.Keys.Except(Large)).Select(static (room, turn) =>
            (room, Sizes[(turn + turn / Walks.Count) % Sizes.Length], Languages[turn % Languages.Length]));

    protected static CommonTooltip Dialogs => CommonTooltip.Instance!;

    protected static Hero Me => Hero.GetCurHero()!;

    /// <summary>Something new can be seen, and stands still.</summary>
    /// <param name="isOneOfMany">The same window with other texts.</param>
    protected abstract void Show(string name, bool isOneOfMany = false);

    /// <param name="scale">Of the pixels; the layout asks only for their shape.</param>
    protected void Walk(string room, string size, LanguageType language, float scale)
    {
        int[] pixels = [.. size.Split('x').Select(side => (int)(int.Parse(side, CultureInfo.InvariantCulture) * scale))];
        Screen.Resize(pixels[0], pixels[1]);
        MorvaneConfig.DefaultLanguageType = language;
        Walks[room](this);
    }

    protected static T Panel<T>(string path) where T : QVXPanel => QVXPanel.GetPanel<T>(path)!;

    protected static string? Asked(string name) => Environment.GetEnvironmentVariable("GORVATH_" + name) is { Length: > 0 } asked ? asked : null;

    private static bool IsAsked(string name, string one) => Asked(name) is not { } asked || asked == "all" || asked.Split(',').Contains(one);

    private static T Find<T>() where T : Component => World.Roots.SelectMany(static root => root.All<T>()).First();

    private static void Go(string scene)
    {
        GameScenes.Load(scene);
        World.Run(0.5f);
    }

    private static void Enter(int floor, SceneMode mode = SceneMode.eNormal)
    {
        Dungeon.Enter(floor, mode: mode);
        World.Run(1);
        Dungeon.CloseTips();
        Dialogs.ClearToast();
    }

    /// <summary>Shows what is open now, and closes it.</summary>
    private void ShowDialog(string name, Action open, bool isOneOfMany = false)
    {
        open();
        World.Run(0.4f);
        Show(name, isOneOfMany);
        CommonTooltipPanelBase.ClearList();
        Dialogs.ClearToast();
    }

    /// <summary>The tips of all that is shown now, as under a resting pointer.</summary>
    private void ShowHovers(string name)
    {
        int place = 0;
        foreach (var tip in World.Roots.SelectMany(static root => root.All<HoverTip>()).Where(static tip => tip.IsOn).ToList())
        {
            if (tip.Text() == "" || Pointer.At(tip.Owner.WorldPosition) != tip.Owner) continue;
            Input.Feed(InputEvent.Move(tip.Owner.WorldPosition));
            World.Run(0.5f);
            Show($"{name}_{tip.Owner.Name}", isOneOfMany: place++ % 10 != 0);
        }
        Input.Feed(InputEvent.Move(new Vector2(-1000, 0)));
        World.Run(0.1f);
    }
}
