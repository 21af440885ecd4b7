namespace Gorvath;

/// <summary>A curse of the dead monster: the hero strikes weaker.</summary>
public sealed class WeakenAffix : RunCurseAffixBase<WeakenAffix>, IRunCurse
{
    public static int weakenVal { get => total; set => total = value; }
    public static ActorDebuffState Icon => ActorDebuffState.eWeaken;
    public static ActorBuffState Ward => ActorBuffState.eWeakenImmune;

    public static void Change(Hero hero, int val) => hero.dmgAllBuff += val;
}
