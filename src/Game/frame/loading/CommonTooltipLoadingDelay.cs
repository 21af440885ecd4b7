using Gorvath.Engine;

namespace Gorvath;

/// <summary>Placed in a scene whose first frame must be over before the doors open.</summary>
public sealed class CommonTooltipLoadingDelay : Component
{
    protected override void OnCreated() => CommonTooltipLoading.delayDoorOpen = true;

    protected override void OnStep() => Owner.Destroy();

    /// <summary>Also when the scene ends before it was shown: the doors must not wait for ever.</summary>
    protected override void OnDestroyed() => CommonTooltipLoading.delayDoorOpen = false;
}
