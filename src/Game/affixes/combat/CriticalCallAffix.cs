/*
 * Before the owner's blow, gives the owner the critical-call state if a living target's HpRate is
 * at most 0.2 and the roll succeeds.
 */
namespace Gorvath;

/// <summary>A weakened enemy may be struck critically.</summary>
public sealed class CriticalCallAffix : CombatBeforeAttackAffixBase
{
    private const float Weak = 0.2f;

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (target.HpRate <= Weak && target.IsAlive() && Roll()) owner.AddBuffState(ActorBuffState.eCriticalCall);
        return true;
    }
}
