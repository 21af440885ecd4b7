using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The numbers that rise from actors. A fight needs many, so they are kept and used again.</summary>
public static class InfoShowFactory
{
    private const int initPool = 10;
    private const float SecondsToRise = 0.5f, SideStep = 13;
    private static readonly Queue<SceneObject> instList = new();

    private static double lastTime;
    private static Vector2 lastPlace;
    private static int neighbours;

    /// <summary>The path of the template; null until a floor has loaded it.</summary>
    private static string? showerTemplate;

    static InfoShowFactory() => GameData.onClearByLevel += Clean;

    /// <summary>Makes some ahead, for each floor.</summary>
    public static void LoadResource()
    {
        while (instList.TryPeek(out var first) && first.IsLeaving) instList.Dequeue(); // gone with the page of an earlier run
        if (instList.Count > 0) return;
        showerTemplate = GameData.GetBattlePrefabPath("shower");
        for (int i = 0; i < initPool; i++) instList.Enqueue(Make(showerTemplate));
    }

    public static bool Generate(InfoShowObject? infoObj) =>
        infoObj != null && Generate(infoObj.pos, infoObj.content, infoObj.color, infoObj.IsCritical);

    public static bool Generate(Vector2 position, string content, Color color, bool isCritical)
    {
        if (Hero.GetCurHero() is not { } hero || GetInst() is not { } one) return false;
        one.SetParent(hero.NumberLayer);
        one.SetActive(true);
        var label = one.Need<Label>();
        label.Text = content;
        label.Look = label.Look with { Color = color };
        one.Position = Inside(position, Aside(position), label.Size.X * (isCritical ? InfoShow.Critical : 1));
        var show = one.Need<InfoShow>();
        show.isCritical = isCritical;
        show.StartPlay();
        return true;
    }

    /// <summary>What rises from the same place soon after another one goes to its side.</summary>
    private static Vector2 Aside(Vector2 position)
    {
        bool isNext = Clock.Time - lastTime is >= 0 and < SecondsToRise && Vector2.Distance(position, lastPlace) < 20;
        (lastTime, lastPlace) = (Clock.Time, position);
        neighbours = isNext ? neighbours + 1 : 0;
        return new Vector2((neighbours % 3) switch { 1 => SideStep, 2 => -SideStep, _ => 0 }, 0);
    }

    /// <summary>What rises from a cell does not run over the page beside the board.</summary>
    private static Vector2 Inside(Vector2 position, Vector2 aside, float width)
    {
        var place = GameMacro.BoardPlace;
        if (!place.Contains(position) || width > place.Width) return position + aside;
        return position with { X = Math.Clamp(position.X + aside.X, place.Left + width / 2, place.Right - width / 2) };
    }

    /// <summary>Null before the first floor.</summary>
    public static SceneObject? GetInst()
    {
        while (instList.TryDequeue(out var known))
        {
            if (!known.IsLeaving) return known;
        }
        return showerTemplate is null ? null : Make(showerTemplate);
    }

    public static void PutBackInst(SceneObject one)
    {
        one.SetActive(false);
        instList.Enqueue(one);
    }

    public static void Clean()
    {
        while (instList.TryDequeue(out var one)) one.Destroy();
    }

    /// <summary>Another board is shown: what still rises belongs to the one before.</summary>
    public static void Recall()
    {
        foreach (var one in Hero.GetCurHero()?.NumberLayer.Children.ToArray() ?? [])
        {
            if (one.IsActive) PutBackInst(one);
        }
    }

    private static SceneObject Make(string path) => Templates.Instantiate(path, Hero.GetCurHero()?.battleLayer3, isActive: false);
}
