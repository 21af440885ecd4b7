/*
 * Starts a delayed strike on the found monster, which runs the coroutine itself. Suspension is
 * checked before the pause and not again after it.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Strikes every monster that is found, also one that can't be hurt.</summary>
public sealed class GridRoundAtkAffix : GridRoundAffixBase
{
    private const float Pause = 0.2f;

    public override bool AutoWork()
    {
        if (Revealed is { } monster && !isSuspend) monster.Run(DelayToAttack(monster));
        return true;
    }

    private IEnumerator<Wait> DelayToAttack(Monster monster)
    {
        yield return Wait.Seconds(Pause);
        // Both states change before the blow, so that eCanNotBeHurted is gone when it lands.
        monster.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
        monster.RemoveBehaviorState(ActorBehaviorState.eCanNotBeHurted);
        monster.BePhysicalAttacked(owner, Amount, EquipSlot.eMainHand, isBeatBack: false, needSound: true);
        GameData.EventWork();
    }
}
