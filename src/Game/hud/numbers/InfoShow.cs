/*
 * Builds and plays a text that springs to size, climbs 20 units and fades within 0.9 seconds, then
 * hands its object to InfoShowFactory for another use. Build wires the three tweens once, while
 * StartPlay runs for each showing and needs Position and isCritical set before it, because it
 * reads both.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A text that rises over the board and fades.</summary>
public sealed class InfoShow : Component
{
    private const float Seconds = 0.9f;
    private const float yDistance = 20;

    /// <summary>How much larger a critical blow is told.</summary>
    internal const float Critical = 1.7f;

    public required AlphaTween alphaTween;
    public required PositionTween positionTween;
    public required ScaleTween scaleTween;
    public bool isCritical;

    public static SceneObject Build()
    {
        var root = new SceneObject("shower");
        root.Add(new Label("", new TextStyle { Role = FontRole.Number, Size = 14, Align = TextAlign.Center }, new TextLook { Outline = 1.5f }));
        var show = root.Add(new InfoShow
        {
            alphaTween = root.Add(new AlphaTween { From = 1, To = 0, Duration = Seconds, Easing = Easing.In }),
            positionTween = root.Add(new PositionTween { Duration = Seconds, Easing = Easing.Out }),
            scaleTween = root.Add(new ScaleTween { From = new Vector2(0.5f), Duration = 0.18f, Easing = Easing.Back }),
        });
        // The climb lasts as long as the fade, 0.9 seconds against 0.18 for the scaling, so its
        // end marks the end of the showing.
        show.positionTween.Finished = show.OnTweenComplete;
        return root;
    }

    public void StartPlay()
    {
        (positionTween.From, positionTween.To) = (Owner.Position, Owner.Position + new Vector2(0, yDistance));
        scaleTween.To = new Vector2(isCritical ? Critical : 1);
        foreach (var tween in (Tween[])[alphaTween, positionTween, scaleTween])
        {
            // An object used before still has its tweens at their end.
            tween.Reset();
            tween.PlayForward();
        }
    }

    public void OnTweenComplete() => InfoShowFactory.PutBackInst(Owner);
}
