using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Puts the parts of the battle page where the shape of the screen has room for them. The page outlives floors, and the player
/// may give the window another shape meanwhile.
/// </summary>
public sealed class PageLayout : Component
{
    /// <summary>From rail to rail. A window made narrower on the same floor shows bars above and below rather than half a page.</summary>
    private const float WideWidth = 680;

    private readonly List<(SceneObject Part, Func<bool, Vector3> Place)> parts = [];
    private bool isWide, isWayShown;

    /// <param name="place">For a wide screen or a narrow one: x, y and scale; a scale of 0 leaves the part out.</param>
    public SceneObject Add(string name, Func<bool, Vector3> place)
    {
        isWide = GameData.IsIOS169;
        var part = Owner.AddNode(name);
        parts.Add((part, place));
        Put(part, place(isWide));
        return part;
    }

    /// <summary>At a place that effects know, too.</summary>
    public SceneObject Add(string name, Func<Vector2> place, float narrowScale = 1) => Add(name, isWide => new Vector3(place(), isWide ? 1 : narrowScale));

    protected override void OnEnabled() => KeepWhole();

    protected override void OnDisabled() => Screen.LeastWidth = Screen.OrdinaryWidth;

    protected override void OnStep()
    {
        if (isWide == GameData.IsIOS169 && isWayShown == GameMacro.isWayShown) return;
        (isWide, isWayShown) = (GameData.IsIOS169, GameMacro.isWayShown);
        foreach (var (part, place) in parts) Put(part, place(isWide));
        KeepWhole();
    }

    private void KeepWhole() => Screen.LeastWidth = isWide ? WideWidth : Screen.OrdinaryWidth;

    private static void Put(SceneObject part, Vector3 place)
    {
        bool wasLeftOut = part.Scale == Vector2.Zero;
        (part.Position, part.Scale) = (new Vector2(place.X, place.Y), new Vector2(place.Z));
        if (place.Z == 0) part.SetActive(false);
        else if (wasLeftOut) part.SetActive(true); // others may be hidden for reasons of their own
    }
}
