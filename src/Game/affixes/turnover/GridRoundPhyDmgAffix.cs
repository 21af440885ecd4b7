namespace Gorvath;

/// <summary>Each cell makes the hero's weapons stronger, until the floor ends.</summary>
public class GridRoundPhyDmgAffix : GridTurnOverAffixBase
{
    /// <summary>What it has given on this floor.</summary>
    protected int curDmg;

    public GridRoundPhyDmgAffix() => isResetByLevel = true;

    public override bool AutoWork()
    {
        if (!isSuspend) Grow(Amount);
        return true;
    }

    public override void ResetTarget() => Grow(-curDmg);

    public override void UnInit()
    {
        base.UnInit();
        ResetTarget();
    }

    private void Grow(int damage)
    {
        curDmg += damage;
        if (target is Hero hero) hero.dmgPhyBuff += damage;
    }
}
