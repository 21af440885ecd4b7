using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Carries something to where it is kept. It counts when it has landed, not before.</summary>
public class PositionFxBase : FxWorkBase, IMoveEnd
{
    public IReadOnlyList<Vector2> animationCurve = FlightPath.Straight;
    public float pointDistance = 5;

    /// <summary>With speed (units a second) a short way takes less than the total time.</summary>
    public bool useSpeed;
    public float totalTime = 1, speed = 300;
    public Easing easeType = Easing.In;

    /// <summary>The hero waits for it. What monsters take from him or give each other is only seen.</summary>
    public virtual bool IsAwaited => true;

    /// <summary>Landed.</summary>
    public bool isEnd;

    /// <summary>Told of the landing.</summary>
    public SceneObject? bindObject;

    /// <summary>A flight that has no way never lands.</summary>
    public void StartAnimation()
    {
        float distance = Vector2.Distance(StartPos, EndPos);
        if (distance == 0) return;
        isEnd = false;
        FlightPath.Follow(Owner, GenerateRandomPath(), useSpeed ? MathF.Min(totalTime, distance / speed) : totalTime, easeType);
    }

    public Vector2[] GenerateRandomPath() => FlightPath.Build(animationCurve, StartPos, EndPos, pointDistance);

    public void OnMoveToEnd()
    {
        isEnd = true;
        foreach (var one in bindObject.OrNone()?.Components.OfType<IPositionFxMoveEnd>().ToArray() ?? []) one.OnPositionFxMoveEnd();
    }

    public override bool CheckEnd() => isEnd;
}
