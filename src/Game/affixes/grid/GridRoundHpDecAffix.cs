namespace Gorvath;

/// <summary>Each opened cell costs a share of all life.</summary>
public sealed class GridRoundHpDecAffix : GridRoundAffixBase
{
    public GridRoundHpDecAffix() => isTargetSelf = isClearByLevel = true;

    public override bool AutoWork()
    {
        if (!isSuspend) target.PushShowInfo($"{target.LoseHpByMax(affectVal)}", Actor.Harm);
        return true;
    }
}
