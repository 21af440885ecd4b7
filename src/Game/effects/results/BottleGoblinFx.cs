using Gorvath.Engine;

namespace Gorvath;

/// <summary>The goblin out of the bottle strikes a monster several times, until it is dead. Armor doesn't help.</summary>
public sealed class BottleGoblinFx : SpriteAniWorkBase
{
    private const float Pause = 0.3f;

    public int multi = 1, dmg;

    /// <summary>The hero outlives this effect.</summary>
    protected override void ApplyResult() => Hero.GetCurHero()?.Undertake(Strike(Target.OrNone(), multi, dmg));

    private static IEnumerator<Wait> Strike(Actor? struck, int blows, int damage)
    {
        for (; blows > 0 && struck.Exists() && struck.state != ActorState.eDied && struck.IsAlive(); blows--)
        {
            struck.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
            struck.BeForcePhysicalAttacked(damage, isBeatBack: false, needSound: true);
            yield return Wait.Seconds(Pause);
        }
    }
}
