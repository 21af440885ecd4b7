/*
 * Trades armor for a stronger blow: an armorRate debuff of 1 begins it, and -1 lifts it.
 */
namespace Gorvath;

/// <summary>Strikes harder, with no thought for its armor.</summary>
public sealed class PowerAttackAffix : AttributeAffixBase
{
    private float atkVal;
    private bool isOn;

    public override void SetEffect(float val)
    {
        isOn = !isOn;
        // Kept until the end, since the ban may have changed by then and the same amount must come
        // off.
        if (isOn) atkVal = owner.IsHasBehaviorState(ActorBehaviorState.eAtkCanNotBeUp) ? 0 : affectVal;
        int sign = isOn ? 1 : -1;
        Give(new BaseExtAttribute { atkRate = sign * atkVal });
        target.AttrMaxDebuff(new BaseAttribute { extAttr = new BaseExtAttribute { armorRate = sign } });
    }
}
