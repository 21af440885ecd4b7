using Gorvath.Engine;

namespace Gorvath;

/// <summary>A bolt that grows from one point to another, and is gone.</summary>
public sealed class LightingWaveFx : FxWorkBase
{
    /// <summary>Seconds until it has reached the other end.</summary>
    public float appearTime = 0.15f;

    /// <summary>A picture that lies from left to right.</summary>
    public required Sprite line;

    private float mTime;

    public override bool CheckEnd() => mTime > appearTime;

    public override void BeginWork()
    {
        base.BeginWork();
        var way = EndPos - StartPos;
        line.Size = line.Size with { X = way.Length() };
        line.Owner.Position = StartPos + way / 2;
        line.Owner.Rotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        line.FillAmount = 0;
    }

    public override void EndWork()
    {
        base.EndWork();
        Owner.Destroy();
    }

    protected override void OnStep()
    {
        base.OnStep();
        mTime += Clock.Delta;
        line.FillAmount = mTime / appearTime;
    }
}
