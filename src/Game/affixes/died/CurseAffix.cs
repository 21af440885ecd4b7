namespace Gorvath;

/// <summary>A curse of the dead monster: the hero has fewer hit points.</summary>
public sealed class CurseAffix : RunCurseAffixBase<CurseAffix>, IRunCurse
{
    public static int curseVal { get => total; set => total = value; }
    public static ActorDebuffState Icon => ActorDebuffState.eCurse;
    public static ActorBuffState Ward => ActorBuffState.eCurseImmune;

    public static void Change(Hero hero, int val) => hero.AttrMaxEnhance(new BaseAttribute { hp = val }, true);
}
