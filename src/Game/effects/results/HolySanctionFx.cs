using Gorvath.Engine;

namespace Gorvath;

/// <summary>Light that strikes a monster when it has been seen. Armor doesn't help.</summary>
public sealed class HolySanctionFx : SpriteAniWorkBase
{
    public int dmg;

    protected override void ApplyResult()
    {
        if (Target.OrNone() is not { } target) return;
        target.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
        target.BeForcePhysicalAttacked(dmg, isBeatBack: false, needSound: true);
    }
}
