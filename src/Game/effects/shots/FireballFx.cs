/*
 * Landing starts a coroutine that deals the blows one after another, and its last step sets the
 * flag by which CheckEnd lets the effect end.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Where it lands it burns its target, once or several times. Armor doesn't help, resistance does.</summary>
public sealed class FireballFx : FxWorkBase, IMoveEnd
{
    private const float Pause = 0.3f;

    public int multi = 1, dmg;
    public bool isEnd;

    public void OnMoveToEnd() => Run(DelayMethod());

    public override bool CheckEnd() => isEnd;

    public override void EndWork()
    {
        base.EndWork();
        Owner.Destroy();
    }

    private IEnumerator<Wait> DelayMethod()
    {
        // The target is looked at anew after each pause, so its death cuts the series short.
        for (; multi > 0 && Target.OrNone() is { state: not ActorState.eDied } target && target.IsAlive(); multi--)
        {
            target.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
            target.BeForceMagicalAttacked(dmg, MagicType.eFire, isBeatBack: false, needSound: true);
            yield return Wait.Seconds(Pause);
        }
        // Reached without a target too; otherwise CheckEnd would stay false.
        isEnd = true;
    }
}
