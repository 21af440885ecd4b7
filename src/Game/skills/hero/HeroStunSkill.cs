namespace Gorvath;

/// <summary>Stuns a monster.</summary>
public sealed class HeroStunSkill() : HeroHoldSkill(ActorDebuffState.eStun)
{
    /// <summary>A blow that stuns.</summary>
    public static void Cast(Hero hero, Actor target, int rounds) => MakeStatus<HeroStunSkill>(hero, rounds).SetTarget(target);
}
