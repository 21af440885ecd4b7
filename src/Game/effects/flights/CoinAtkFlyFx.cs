using Gorvath.Engine;

namespace Gorvath;

/// <summary>A thrown coin: where it lands, the monster loses life. Armor doesn't help.</summary>
public sealed class CoinAtkFlyFx : PositionFxBase
{
    public int dmg;

    public override void EndWork()
    {
        base.EndWork();
        if (Target.OrNone() is not { state: not ActorState.eDied } target) return;
        target.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
        target.BeForcePhysicalAttacked(dmg, isBeatBack: false, needSound: true);
    }
}
