namespace Gorvath;

/// <summary>Breaks a share of the armor of every monster that is found.</summary>
public sealed class ArmorSunderRateAffix : GridRoundAffixBase
{
    public override bool AutoWork()
    {
        if (Revealed is not { } monster || isSuspend) return true;
        monster.ArmorEnhance(-affectVal);
        monster.AddDebuffState(ActorDebuffState.eArmorSunder, true);
        return true;
    }
}
