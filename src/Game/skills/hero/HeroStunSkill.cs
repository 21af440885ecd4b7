namespace Gorvath;

/// <summary>Stuns a monster: nothing does yet.</summary>
public static class HeroStunSkill
{
    public static void Cast(Hero hero, Actor target, int rounds) { }
}
