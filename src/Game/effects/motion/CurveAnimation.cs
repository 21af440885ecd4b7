using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Lets a missile fly in a bow.</summary>
public sealed class CurveAnimation : Component
{
    public IReadOnlyList<Vector2> animationCurve = FlightPath.Straight;

    /// <summary>Bows to the other side.</summary>
    public bool isInverse;
    public float pointDistance = 5;

    /// <summary>With speed (units a second) a short way takes less than the total time.</summary>
    public bool useSpeed;
    public float totalTime = 1, speed = 300;
    public Easing easeType = Easing.In;

    public Vector2 StartPos { get; set; }
    public Vector2 EndPos { get; set; }

    /// <summary>Nothing moves, and nothing arrives, where start and end are the same.</summary>
    public void StartAnimation()
    {
        float distance = Vector2.Distance(StartPos, EndPos);
        if (distance == 0) return;
        float seconds = useSpeed ? MathF.Min(totalTime, distance / speed) : totalTime;
        FlightPath.Follow(Owner, GenerateRandomPath(), seconds, easeType);
        Get<RemoteMonsterAttackAni>()?.Begin(seconds);
    }

    public Vector2[] GenerateRandomPath() =>
        FlightPath.Build(isInverse ? [.. animationCurve.Select(static key => key with { Y = -key.Y })] : animationCurve, StartPos, EndPos, pointDistance);
}
