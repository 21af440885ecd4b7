namespace Gorvath;

/// <summary>Nobody sees the hero until he strikes.</summary>
public static class InvisibleSkill
{
    public static void End(Hero hero) => hero.RemoveBuffState(ActorBuffState.eInvisible);
}
