namespace Gorvath;

/// <summary>In danger the owner may dodge better, until he is out of it.</summary>
public sealed class DodgeIncByHpDecAffix : CombatBeforeAttackAffixBase
{
    private const float Danger = 0.3f;

    private readonly RateLoan loan = new();

    public override void UnInit()
    {
        base.UnInit();
        loan.TakeBack();
    }

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (owner.HpRate > Danger) loan.TakeBack();
        else if (!loan.IsGiven && Roll()) loan.Give(owner, new BaseExtAttribute { dodgeRate = affectVal });
        return true;
    }
}
