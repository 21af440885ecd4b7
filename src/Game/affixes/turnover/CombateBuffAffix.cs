namespace Gorvath;

/// <summary>Each opened cell makes the hero strike harder for some mana, up to a limit.</summary>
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
