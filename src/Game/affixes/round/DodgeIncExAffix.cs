namespace Gorvath;

/// <summary>In danger the hero may dodge and strike better, until he is out of it, or on another floor.</summary>
public sealed class DodgeIncExAffix : RoundAffixBase
{
    private const float Danger = 0.3f;

    public DodgeIncExAffix() => isTargetSelf = isResetByLevel = true;

    public override void UnInit()
    {
        base.UnInit();
        ResetTarget();
    }

    public override void ResetTarget()
    {
        if (isUsed) SetEffect(false);
    }

    public override bool AutoWork()
    {
        if (isUsed)
        {
            if (owner.HpRate >= Danger) SetEffect(false);
        }
        else if (owner.HpRate < Danger && Roll() && !isSuspend) SetEffect(true);
        return true;
    }

    private void SetEffect(bool isOn)
    {
        isUsed = isOn;
        float val = isOn ? affectVal : -affectVal;
        target.AttrMaxEnhance(new BaseAttribute { extAttr = { dodgeRate = val, atkRate = val } }, true);
    }
}
