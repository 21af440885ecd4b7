using Gorvath.Engine;

namespace Gorvath;

/// <summary>A torch on the wall. Where somebody waits below the cover beside it, it goes out.</summary>
public sealed class FireTorch : Component
{
    public MaskGrid? bindMask;

    protected override void OnStarted()
    {
        if (bindMask is { bindType: MaskGridBindType.eNpc }) Owner.Destroy();
    }
}
