namespace Gorvath;

/// <summary>A curse of the dead monster: every blow hurts the hero more.</summary>
public sealed class EtchAffix : RunCurseAffixBase<EtchAffix>, IRunCurse
{
    public static int etchVal { get => total; set => total = value; }
    public static ActorDebuffState Icon => ActorDebuffState.eEtch;
    public static ActorBuffState Ward => ActorBuffState.eEtchImmune;

    public static void Change(Hero hero, int val) => hero.takeDmgAllDebuff += val;
}
