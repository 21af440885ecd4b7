namespace Gorvath;

/// <summary>Breaks the armor of every monster that is found.</summary>
public sealed class ArmorSunderExAffix : GridRoundAffixBase
{
    public override bool AutoWork()
    {
        if (Revealed is not { } monster || isSuspend) return true;
        monster.ArmorEnhance(-Amount);
        monster.AddDebuffState(ActorDebuffState.eArmorSunder, true);
        return true;
    }
}
