namespace Gorvath;

/// <summary>Hides the hero.</summary>
public static class InvisibleSkill
{
    public static void End(Hero hero) => hero.RemoveBuffState(ActorBuffState.eInvisible);
}
