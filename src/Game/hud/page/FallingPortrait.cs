using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The portrait falls with the hero, before his death is told. Whoever brings him back finds it upright.</summary>
public sealed class FallingPortrait : Component
{
    private const float Seconds = 0.45f, Lean = -14, Drop = -4;
    private static readonly Color Lifeless = Color.Hex(0x6c6478);

    private float fallen;

    public required Sprite picture;

    protected override void OnStep()
    {
        bool isDead = Hero.GetCurHero() is { state: ActorState.eDied };
        float next = isDead ? MathF.Min(fallen + Clock.Delta / Seconds, 1) : 0;
        if (next == fallen) return;
        fallen = next;
        float share = Ease.At(Easing.In, fallen);
        (Owner.Rotation, Owner.Position) = (Lean * share, new Vector2(0, Drop * share));
        picture.Color = Color.Lerp(Color.White, Lifeless, share);
    }
}
