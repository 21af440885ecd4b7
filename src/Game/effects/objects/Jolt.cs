/*
 * Hit starts or renews a jolt, and OnStep plays it while the time left runs down. Swing and flash
 * both fade with the remaining share. Disabling the object ends it early and restores place and
 * colour.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Whoever is struck flashes and shakes for a moment.</summary>
public sealed class Jolt : Component
{
    private const float Seconds = 0.22f, Width = 3.2f, Waves = 3;
    private static readonly Color Flash = Color.Hex(0xff8a7a);

    private Vector2 place;
    private Color color, shown;
    private float left;

    public static void Hit(Widget look)
    {
        var jolt = look.Get<Jolt>() ?? look.Owner.Add<Jolt>();
        // Taken only at rest: a hit during a jolt would otherwise store the shifted place and
        // flashed colour as the ones to return to.
        if (jolt.left <= 0) (jolt.place, jolt.color, jolt.shown) = (look.Owner.Position, look.Color, look.Color);
        jolt.left = Seconds;
    }

    protected override void OnStep()
    {
        if (left <= 0) return;
        left -= Clock.Delta;
        float share = Math.Max(left, 0) / Seconds;
        // At share 0 the offset is 0, so it ends exactly on place.
        Owner.Position = place + new Vector2(Width * share * MathF.Sin(share * Waves * MathF.Tau), 0);
        var look = Owner.Need<Widget>();
        if (look.Color != shown) color = look.Color; // the blow has turned it to stone
        look.Color = shown = Color.Lerp(color, Flash, share);
    }

    /// <summary>It may be shown again elsewhere.</summary>
    protected override void OnDisabled()
    {
        if (left <= 0) return;
        left = 0;
        Owner.Position = place;
        Owner.Need<Widget>().Color = color;
    }
}
