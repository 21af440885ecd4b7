using Gorvath.Engine;

namespace Gorvath;

/// <summary>Some turns of the wrench, and the ballista is ready again.</summary>
public sealed class BallistaFixFx : SpriteAniWorkBase
{
    public BallistaAuxiliary? ballista;

    public BallistaFixFx() => seconds = 0.7f;

    protected override void ApplyResult() => ballista.OrNone()?.Reset();
}
