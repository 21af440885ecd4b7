namespace Gorvath;

/// <summary>Each opened cell mends armor.</summary>
public sealed class GridRoundArmorAffix : GridTurnOverAffixBase
{
    public override bool AutoWork()
    {
        if (!isSuspend) target.RestoreAmor(Amount);
        return true;
    }
}
