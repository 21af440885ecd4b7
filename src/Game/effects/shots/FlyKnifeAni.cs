using Gorvath.Engine;

namespace Gorvath;

/// <summary>A knife that does not miss, and takes all the life that the monster has.</summary>
public sealed class FlyKnifeAni : Component, IMoveEnd
{
    public Monster? monster;

    public void OnMoveToEnd()
    {
        if (monster.OrNone() is { } struck)
        {
            struck.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
            struck.BeForcePhysicalAttacked(struck.Hp, isBeatBack: false, needSound: false);
        }
        Owner.Destroy();
    }
}
