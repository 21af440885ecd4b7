/*
 * Shows a short-lived text at an actor's place on the battle layer: it rises 18 units in 0.8
 * seconds and is then destroyed.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The numbers that rise from actors.</summary>
public static class InfoShowFactory
{
    private const float Seconds = 0.8f, Rise = 18;

    public static bool Generate(InfoShowObject infoObj)
    {
        // Without that layer nothing is made, and the caller learns it from false.
        if (GameData.GetLayerByName("battleLayer4") is not { } layer) return false;
        var text = layer.AddText(infoObj.content, TextKind.Number, infoObj.pos.X, infoObj.pos.Y);
        text.Color = infoObj.color;
        if (infoObj.IsCritical) text.Owner.Scale = new System.Numerics.Vector2(1.5f);
        text.Owner.Add(new PositionTween { From = text.Owner.Position, To = text.Owner.Position + new System.Numerics.Vector2(0, Rise), Duration = Seconds, Easing = Easing.Out, PlaysAtOnce = true });
        // The same Seconds as the tween, so the text goes when its rise ends.
        text.Owner.DestroyAfter(Seconds);
        return true;
    }

    public static void Clean() { }
}
