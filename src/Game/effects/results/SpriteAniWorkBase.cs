using Gorvath.Engine;

namespace Gorvath;

/// <summary>An effect whose result comes when it has been seen to its end.</summary>
public abstract class SpriteAniWorkBase : FxWorkBase
{
    /// <summary>How long it plays.</summary>
    public float seconds = 0.6f;

    private float age;

    public override bool CheckEnd() => age >= seconds;

    public sealed override void EndWork()
    {
        base.EndWork();
        Owner.Destroy();
        ApplyResult();
    }

    protected abstract void ApplyResult();

    protected override void OnStep()
    {
        base.OnStep();
        age += Clock.Delta;
    }
}
