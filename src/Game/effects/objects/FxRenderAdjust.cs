using Gorvath.Engine;

namespace Gorvath;

/// <summary>Draws the particles of an effect below or above everything else of its panel.</summary>
public sealed class FxRenderAdjust : Component
{
    private const int Far = 1000;

    public FxAdjustType type;

    protected override void OnStarted()
    {
        foreach (var swarm in Owner.All<Particles>()) swarm.Depth = type == FxAdjustType.Before ? -Far : Far;
    }
}
