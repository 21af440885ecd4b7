using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What can be clicked in the halls before the descent: a thing in its niche, with its name below.</summary>
internal static class HallPlaces
{
    /// <summary>Light falls on the thing while the pointer is over its niche.</summary>
    /// <param name="named">How far below the thing's middle its name stands; 0 for none.</param>
    public static (UIButton Button, Sprite Picture) AddPlace(
        this SceneObject hall, string picture, string name, Vector2 at, float size, float named, Action clicked)
    {
        var place = hall.AddSprite("none", at.X, at.Y, size * 1.3f, size * 1.5f);
        var button = place.MakeButton(clicked);
        (button.HoverSprite, button.PressedSprite) = ("place_light", "place_light_pressed");
        float above = place.Height / 2, below = named == 0 ? above : named + 8;
        var box = place.Owner.Need<HitBox>();
        (box.Size, box.Pivot) = (new Vector2(place.Width * 1.3f, above + below), new Vector2(0.5f, below / (above + below)));
        var thing = place.Owner.AddSprite(picture, 0, 0, size, size);
        if (named == 0) return (button, thing);
        place.Owner.AddFrame("frame_toast", 0, -named, 92, 15);
        var label = place.Owner.AddText(name, TextKind.Value, 0, -named);
        label.Style = label.Style with { Fit = TextFit.Shrink, Width = 80, MaxLines = 1, Align = TextAlign.Center };
        return (button, thing);
    }

    /// <summary>
    /// Takes a way out of the town or one of its halls. Who clicks on it through the gap of the opening doors leaves as soon as they stand
    /// open: while they move, no other scene can follow.
    /// </summary>
    public static void Leave(this Component hall, Action way)
    {
        if (CommonTooltip.Instance is { loading.isShowingLoading: true }) hall.Run(LeaveSoon(way));
        else way();
    }

    private static IEnumerator<Wait> LeaveSoon(Action way)
    {
        yield return Wait.Until(static () => CommonTooltip.Instance is not { loading.isShowingLoading: true });
        way();
    }
}
