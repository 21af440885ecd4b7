/*
 * Waits out its delay, shows the ice at its parent's position if it still has a parent, then
 * destroys the object that holds it, so each one works once.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Covers who carries it with ice, after a while.</summary>
public sealed class IceNPCDelayFunction : Component
{
    public float delay;
    public int fxScale = 1;

    protected override void OnStarted() => Run(DelayFunction());

    private IEnumerator<Wait> DelayFunction()
    {
        yield return Wait.Seconds(delay);
        if (Owner.Parent is { } carrier) SkillFxManager.ShowNPCIceFx(carrier.Position, fxScale);
        Owner.Destroy();
    }
}
