namespace Gorvath;

/// <summary>A frenzy that is paid in mana, until it is great enough.</summary>
public sealed class CombateBuffAffix : GridRoundPhyDmgAffix
{
    private const int Great = 10, Mana = 1;

    public override bool AutoWork()
    {
        if (curDmg > Great) return true;
        base.AutoWork();
        target.LoseMagic(Mana);
        return true;
    }
}
