namespace Gorvath;

/// <summary>How often the hero has a debuff: until the icons show it, it is only kept.</summary>
public static class DebuffCounts
{
    public static void setDeBuff(this BuffManagerBase manager, ActorDebuffState state, int count)
    {
        if (count > 0) Hero.GetCurHero()?.AddDebuffState(state, true);
        else Hero.GetCurHero()?.RemoveDebuffState(state);
    }
}
