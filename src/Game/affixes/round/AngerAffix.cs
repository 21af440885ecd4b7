/*
 * Adds Amount to hp and dmgExtra each round and keeps the sums, so that Suspend can take off
 * exactly what was given. The flag isUsed marks that the free first round is over: AutoWork and
 * Resume set it, Suspend clears it.
 */
namespace Gorvath;

/// <summary>A monster that gets stronger each round, from the second one on. Out of view it calms down.</summary>
public sealed class AngerAffix : RoundAffixBase
{
    private int totalHpVal, totalAtkVal;

    public override void UnInit()
    {
        // Takes the growth back; after an earlier Suspend the totals are 0 and nothing more comes
        // off.
        Suspend();
        base.UnInit();
    }

    public override void Suspend()
    {
        base.Suspend();
        owner.AttrMaxEnhance(new BaseAttribute { hp = -totalHpVal, extAttr = { dmgExtra = -totalAtkVal } }, true);
        owner.RemoveBuffState(ActorBuffState.eAtkUp);
        owner.RemoveBuffState(ActorBuffState.eHpUp);
        (totalHpVal, totalAtkVal, isUsed) = (0, 0, false);
    }

    public override void Resume()
    {
        base.Resume();
        isUsed = true;
    }

    public override bool AutoWork()
    {
        if (owner.state == ActorState.eDied || isSuspend) return true;
        // Under eAtkCanNotBeUp only hp grows, and the damage total records 0, so the later
        // subtraction still matches.
        if (isUsed) Grow(Amount, owner.IsHasBehaviorState(ActorBehaviorState.eAtkCanNotBeUp) ? 0 : Amount);
        isUsed = true;
        return true;
    }

    private void Grow(int hp, int damage)
    {
        totalHpVal += hp;
        totalAtkVal += damage;
        owner.AttrMaxEnhance(new BaseAttribute { hp = hp, extAttr = { dmgExtra = damage } }, true);
        owner.AddBuffState(ActorBuffState.eAtkUp);
        owner.AddBuffState(ActorBuffState.eHpUp);
    }
}
