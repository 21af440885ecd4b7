using Gorvath.Engine;

namespace Gorvath;

/// <summary>Some turns of the wrench, and the ballista is ready again.</summary>
public sealed class BallistaFixFx : FxWorkBase
{
    private const float Seconds = 0.7f;

    public BallistaAuxiliary? ballista;
    private float age;

    public override bool CheckEnd() => age >= Seconds;

    public override void EndWork()
    {
        base.EndWork();
        ballista.OrNone()?.Reset();
        Owner.Destroy();
    }

    protected override void OnStep()
    {
        age += Clock.Delta;
        base.OnStep();
    }
}
