using Gorvath.Engine;

namespace Gorvath;

/// <summary>A torch on the wall. Beside somebody who stands there it would only be in the way.</summary>
public sealed class FireTorch : Component
{
    public MaskGrid? bindMask;

    protected override void OnStarted()
    {
        if (bindMask is { bindType: MaskGridBindType.eNpc }) Owner.Destroy();
    }
}
